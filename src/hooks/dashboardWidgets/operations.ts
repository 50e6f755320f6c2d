/*
 * Pure list operations for the dashboard's widgets and scenes. Each finds its entry by content
 * through an equality check, and returns a list without changing the one it was given. Widgets and
 * scenes share a single move routine, and the comparison of two versions rests on the same
 * membership test.
 */
import { isEqual } from '@habitra/utils'
import type { DashboardWidget, SceneWidget } from '../../utils/userPreferences'

interface InWidgets {
  widget: DashboardWidget
  widgets: DashboardWidget[]
}

interface InScenes {
  scene: SceneWidget
  scenes: SceneWidget[]
}

/** A widget without data may have a `data` member that is undefined. */
export const isWidgetEqual = (one: DashboardWidget, other: DashboardWidget) =>
  isEqual({ data: undefined, ...one }, { data: undefined, ...other })

export const isSceneEqual = (one: SceneWidget, other: SceneWidget) => isEqual(one, other)

export const hasWidget = ({ widget, widgets }: InWidgets) => widgets.some((each) => isWidgetEqual(each, widget))

/**
 * Appends without looking for a copy: a caller that wants no duplicates asks `hasWidget` first.
 */
export const addWidget = ({ widget, widgets }: InWidgets) => [...widgets, widget]
export const addScene = ({ scene, scenes }: InScenes) => [...scenes, scene]

/**
 * Drops each equal copy, and returns a new array even when none matched.
 */
export const removeWidget = ({ widget, widgets }: InWidgets) => widgets.filter((each) => !isWidgetEqual(each, widget))
export const removeScene = ({ scene, scenes }: InScenes) => scenes.filter((each) => !isSceneEqual(each, scene))

export const moveWidgetUp = ({ widget, widgets }: InWidgets) => move(widgets, widget, isWidgetEqual, -1)
export const moveWidgetDown = ({ widget, widgets }: InWidgets) => move(widgets, widget, isWidgetEqual, 1)
export const moveSceneUp = ({ scene, scenes }: InScenes) => move(scenes, scene, isSceneEqual, -1)
export const moveSceneDown = ({ scene, scenes }: InScenes) => move(scenes, scene, isSceneEqual, 1)

/** The list itself when there is nowhere to move to. */
function move<Entry>(list: Entry[], entry: Entry, isSame: (one: Entry, other: Entry) => boolean, by: -1 | 1) {
  const from = list.findIndex((each) => isSame(each, entry))
  const neighbour = list[from + by]
  // An entry that isn't found gives -1, and moving it down would then pick index 0 as its
  // neighbour. That is why `from` is checked as well.
  if (from < 0 || neighbour === undefined) return list
  // Swaps the two places. With [a, b, c], b and -1, `from` is 1: index 0 gets b, index 1 gets a,
  // and c stays.
  return list.map((each, index) => (index === from ? neighbour : index === from + by ? entry : each))
}

interface Versions {
  currentWidgets: DashboardWidget[]
  updatedWidgets: DashboardWidget[]
  widget: DashboardWidget
}

export const isAddedWidget = ({ currentWidgets, updatedWidgets, widget }: Versions) =>
  !hasWidget({ widget, widgets: currentWidgets }) && hasWidget({ widget, widgets: updatedWidgets })

/**
 * Removed is added with the two versions swapped.
 */
export const isRemovedWidget = ({ currentWidgets, updatedWidgets, widget }: Versions) =>
  isAddedWidget({ currentWidgets: updatedWidgets, updatedWidgets: currentWidgets, widget })
