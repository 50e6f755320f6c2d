import type { NavigationState, PartialState } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { UseBackLayer, UseBrowserBack } from './types'

/*
 * The browser's back button does what a phone's does: it closes the dialog, else it leaves the screen, and only from the
 * first screen it leaves the page. For this the browser's history holds one entry for each step that the app can go back.
 */

let container: Parameters<UseBrowserBack>[0] | undefined
const layers: (() => void)[] = []

/** Whether the browser still has to go where `follow` has sent it. */
let isTravelling = false

export const useBrowserBack: UseBrowserBack = (root) =>
  useEffect(() => {
    container = root
    follow()
    const stop = root.addListener('state', follow)
    window.addEventListener('popstate', onTravel)
    return () => {
      stop()
      window.removeEventListener('popstate', onTravel)
    }
  }, [root])

export const useBackLayer: UseBackLayer = (isOpen, onBack) => {
  const close = useEffectEvent(() => onBack?.())
  useEffect(() => {
    if (!isOpen) return
    const layer = () => close()
    layers.push(layer)
    follow()
    return () => {
      layers.splice(layers.indexOf(layer), 1)
      follow()
    }
  }, [isOpen])
}

/** Brings the browser's history to as many steps as the app has. */
function follow() {
  if (isTravelling) return
  const steps = countSteps()
  const entries = getEntries()
  isTravelling = steps < entries
  if (isTravelling) travel(steps - entries)
  for (let entry = entries + 1; entry <= steps; entry++) history.pushState({ steps: entry }, '')
}

/**
 * A page inside the app's, such as the terms of service, has steps of its own, which lie between the app's. Browsers that
 * can't tell them apart count them, too.
 */
function travel(by: number) {
  const { navigation } = window as Partial<Window>
  const entry = navigation?.entries()[(navigation.currentEntry?.index ?? 0) + by]
  if (navigation && entry) void Promise.allSettled(Object.values(navigation.traverseTo(entry.key)))
  else history.go(by)
}

function onTravel() {
  if (!isTravelling && getEntries() < countSteps()) goBack()
  isTravelling = false
  // After the app has drawn: a step that it refuses, as with unsaved changes, goes back into the history.
  setTimeout(follow)
}

function goBack() {
  const layer = layers.at(-1)
  if (layer) layer()
  else container?.goBack()
}

const getEntries = () => Number((history.state as { steps?: number } | null)?.steps ?? 0)

const countSteps = () => layers.length + countIn(container?.isReady() ? container.getRootState() : undefined)

type State = NavigationState | PartialState<NavigationState> | undefined

function countIn(state: State): number {
  if (!state) return 0
  const { history, index = 0, routes } = state
  // Tabs go back by what was visited, stacks by what lies below.
  const visited = history?.map((entry) => (entry as { key: string }).key)
  const trail = visited ? routes.filter(({ key }) => key && visited.includes(key)) : routes.slice(0, index + 1)
  return trail.reduce((steps, route) => steps + 1 + countIn(route.state), -1)
}
