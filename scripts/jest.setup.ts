import { configure } from '@testing-library/react-native'
import 'react-native-gesture-handler/jestSetup'
import type * as Jsdom from 'jsdom'

// Patience for busy machines, as in jest.config.js.
configure({ asyncUtilTimeout: 10_000 })

// However a test ends, the next one and what cleans up after it have the real clock.
afterEach(() => void jest.useRealTimers())

/** What the phones and the browser send requests with, and Jest lacks. Only tests that ask for it load it. */
Object.defineProperty(globalThis, 'XMLHttpRequest', {
  configurable: true,
  get() {
    const { JSDOM, VirtualConsole } = jest.requireActual<typeof Jsdom>('jsdom')
    const { window } = new JSDOM('', { url: 'http://localhost', virtualConsole: new VirtualConsole() })
    const value = class extends window.XMLHttpRequest {
      constructor() {
        super()
        // After a network failure jsdom forgets to end the request's time limit, which keeps Jest waiting.
        this.addEventListener('error', () => (this.timeout = 0))
      }
    }
    Object.defineProperty(globalThis, 'XMLHttpRequest', { value, configurable: true, writable: true })
    return value
  },
})

// What a test has left behind must not go off in the next file's: its worker goes on with that one.
const { setTimeout: startTimer } = globalThis
const timers = new Set<ReturnType<typeof startTimer>>()
globalThis.setTimeout = Object.assign((...args: Parameters<typeof startTimer>) => {
  const timer = startTimer(...args)
  timers.add(timer)
  return timer
}, startTimer)
afterAll(() => timers.forEach(clearTimeout))
