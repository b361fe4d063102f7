/**
 * Node frees the memory of the renderer's pictures only after a garbage collection and a turn of its event loop. Whoever draws one
 * after the other waits for that, or all of them stay in memory.
 */
export async function breathe() {
  globalThis.gc?.({ type: process.memoryUsage().external > 64e6 ? 'major' : 'minor' })   // not every process is started with it
  await new Promise(setImmediate)
}
