import WebSocket from 'ws'

// The phones' and the browser's own, which Jest lacks.
Object.assign(globalThis, { WebSocket })

/** Resolves as soon as it holds; the test's own time limit says when it doesn't. */
export async function until(condition: () => unknown) {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 5))
}
