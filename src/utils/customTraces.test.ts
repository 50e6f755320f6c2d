/*
 * Checks which measurements reach the fake traces bridge and which end as crash reports instead.
 */
import { crashReporting } from '../bridges/crashReporting/fake'
import { resetBridges } from '../bridges/fakes'
import { traces } from '../bridges/traces/fake'
import { customTraceCancel, customTraceClearAll, customTraceStart, customTraceStop } from './customTraces'

beforeEach(resetBridges)

test('each measurement is reported once, and only the latest under its name', async () => {
  await customTraceStart('save')
  await customTraceStart('save')
  await customTraceStart('add')
  customTraceCancel('add')
  // The second start took the first one's place, so one stop reports it and the next finds
  // nothing; the cancelled name and the undefined one report nothing either.
  for (const name of ['save', 'save', 'add', undefined]) await customTraceStop(name)
  expect(traces.state.stopped).toEqual(['save'])
})

test('what still runs when the app comes back is reported as hanging, and never ends', async () => {
  await customTraceStart('save')
  customTraceClearAll()
  // The clearing has emptied the map, so this stop finds no measurement to end.
  await customTraceStop('save')
  expect(traces.state.stopped).toEqual([])
  expect(crashReporting.state.reports.map(({ report }) => String(report))).toEqual([
    'Error: TraceError: Custom dev trace save was hanging when the app was backgrounded',
  ])
})
