import { crashReporting } from '../bridges/crashReporting'
import { traces } from '../bridges/traces'

/** The measurements under way, by name: whoever ends one only has to know its name. */
const running = new Map<string, ReturnType<typeof traces.create>>()

/** A measurement that already runs under the name is dropped unreported. */
export async function customTraceStart(name: string) {
  const trace = traces.create(name)
  running.set(name, trace)
  await trace.start()
}

/** Reports the measurement, if one runs under the name. */
export async function customTraceStop(name: string | undefined) {
  if (!name) return
  const trace = running.get(name)
  running.delete(name)
  await trace?.stop()
}

export function customTraceCancel(name: string) {
  running.delete(name)
}

/** Drops what still runs: time in the background would count, too. */
export function customTraceClearAll() {
  for (const name of running.keys()) {
    crashReporting.captureException(
      new Error(`TraceError: Custom dev trace ${name} was hanging when the app was backgrounded`),
    )
  }
  running.clear()
}
