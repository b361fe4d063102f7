/**
 * A placeholder for a version.dat. The maker puts a number there that changes with any file beside it, in either language: a device
 * with another number fetches the pack again.
 */
export const itsVersion = { of: 'all that lies beside it' }
