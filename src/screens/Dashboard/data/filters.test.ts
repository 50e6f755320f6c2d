/*
 * Runs the list functions behind the choice of widgets and scenes on small lists, without a
 * platform or a React tree. The lists are built from ids, which is what the filters compare, and
 * the expectations check the order as well as the content.
 */
import { toDevice } from '@habitra/device-kit/fixtures'
import {
  dashboardBroadcastWidget as broadcasts,
  getDashboardDeviceWidget as device,
  getDashboardRingDeviceWidget as camera,
  getDashboardSceneWidget as scene,
} from '../../../hooks/dashboardWidgets'
import type { RingDevice } from '../../../utils/ring'
import type { Scene } from '../../../utils/scenes'
import { showNonPreferredScenes, showPreferredScenes } from '../../../hooks/scenes'
import { getAllWidgets, showPreferredDashboardWidgets } from './filters'

const devices = (...ids: number[]) => ids.map((id) => toDevice('switch_binary', {}, { id }))
const cameras = (...ids: number[]) => ids.map((id) => ({ id }) as RingDevice)

// Device 5 and camera 9 are saved in each case. In the second, the unit has a device 5 and a
// camera 5: the device stays and camera 9 goes, since an id is looked up only in the list of the
// widget's own type.
test.each([
  ['those that the unit no longer has go', { devices: devices(9), cameras: cameras(5) }, [broadcasts]],
  ['a camera can have the id of a device', { devices: devices(5), cameras: cameras(5) }, [device(5), broadcasts]],
  [
    'a list that was not read takes nothing away',
    { devices: undefined, cameras: cameras(9) },
    [device(5), broadcasts, camera(9)],
  ],
])('saved widgets: %s', (_why, lists, expected) => {
  expect(showPreferredDashboardWidgets([device(5), broadcasts, camera(9)], lists)).toEqual(expected)
})

test('the unit offers what it has something for, then its devices and cameras', () => {
  // Single widgets follow the order of these keys, and `packages` drops out because it is false.
  const offer = { my_access: true, packages: false, amenities: true }
  const widgets = getAllWidgets(offer, { devices: devices(1), cameras: cameras(2) })
  expect(widgets.map(({ type }) => type)).toEqual(['my_access', 'amenities', 'device', 'ring_device'])
})

// 99 is a saved scene that the unit doesn't have. Beside 3 and 8 it just drops out, and the saved
// order wins over the list's 8, 5, 3. Alone it leaves nothing chosen, which counts as no choice.
test.each([
  ['none chosen shows all', [], [8, 5, 3], []],
  ['chosen ones stand as chosen', [3, 8, 99], [3, 8], [5]],
  ['all show once the chosen ones are deleted', [99], [8, 5, 3], []],
])('scenes: %s', (_why, saved, preferred, others) => {
  const scenes = [8, 5, 3].map((id) => ({ id }) as Scene)
  const ids = (shown: Scene[]) => shown.map(({ id }) => id)
  expect(ids(showPreferredScenes(saved.map(scene), scenes))).toEqual(preferred)
  expect(ids(showNonPreferredScenes(saved.map(scene), scenes))).toEqual(others)
})
