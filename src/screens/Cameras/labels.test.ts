import { getReadableActivityKind, getReadableDeviceType } from './labels'

test('types and activities have names, also those that the app does not know', () => {
  const stored = JSON.parse('{ "type": "dashcam" }')
  expect([{ type: 'peephole' } as const, undefined, stored].map(getReadableDeviceType)).toEqual([
    'Ring Peep Hole',
    'Ring Device',
    'Ring Device',
  ])
  expect([getReadableActivityKind('on_demand'), getReadableActivityKind('alarm')]).toEqual(['Live View', '-'])
})
