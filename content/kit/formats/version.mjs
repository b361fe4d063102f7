/**
 * Stands in a version.dat for a number that changes with all that lies beside it, in either language: a home that has another one
 * fetches the pack anew.
 */
export const itsVersion = { of: 'all that lies beside it' }
