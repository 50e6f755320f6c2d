/*
 * Pins down how dashboard entries are compared, moved and removed, using records built by the
 * neighbouring factories. Each call builds a fresh object, so a match proves comparison by content
 * and not by identity.
 */
import type { DashboardWidget } from '../../utils/userPreferences'
import {
  isAddedWidget,
  isRemovedWidget,
  isWidgetEqual,
  moveSceneUp,
  moveWidgetDown,
  moveWidgetUp,
  removeWidget,
} from './operations'
import {
  dashboardRentPayWidget as rentPay,
  getDashboardDeviceWidget as device,
  getDashboardRingDeviceWidget as camera,
  getDashboardSceneWidget as scene,
} from './records'

test.each<[string, DashboardWidget, object, boolean]>([
  ['data that holds nothing is no data', rentPay, { ...rentPay, data: undefined }, true],
  ['devices go by their id', device(5), device(6), false],
  ['a camera can have the id of a device', device(5), camera(5), false],
])('%s', (_why, one, other, isSame) => {
  // The cast lets a row pass `data: undefined`, which the widget type may not allow.
  expect(isWidgetEqual(one, other as DashboardWidget)).toBe(isSame)
})

test('an entry moves by one place, and stays at the ends of the list', () => {
  const widgets = [device(1), device(2), device(3)]
  expect(moveWidgetUp({ widget: device(2), widgets })).toEqual([device(2), device(1), device(3)])
  expect(moveWidgetDown({ widget: device(2), widgets })).toEqual([device(1), device(3), device(2)])
  // `toBe` and not `toEqual`: a move that leads nowhere has to hand back the very same array, so
  // that callers can tell that nothing changed.
  expect(moveWidgetUp({ widget: device(1), widgets })).toBe(widgets)
  expect(moveWidgetDown({ widget: device(3), widgets })).toBe(widgets)
  expect(moveSceneUp({ scene: scene(2), scenes: [scene(1), scene(2)] })).toEqual([scene(2), scene(1)])
})

test('removing takes every copy, and shows in the comparison of two versions', () => {
  // Device 1 is there twice, and one call takes both copies.
  const currentWidgets = [device(1), rentPay, device(1)]
  const updatedWidgets = removeWidget({ widget: device(1), widgets: currentWidgets })
  expect(updatedWidgets).toEqual([rentPay])
  expect(isRemovedWidget({ currentWidgets, updatedWidgets, widget: device(1) })).toBe(true)
  // The rent widget is in both versions, so it counts as neither added nor removed.
  expect(isAddedWidget({ currentWidgets, updatedWidgets, widget: rentPay })).toBe(false)
})
