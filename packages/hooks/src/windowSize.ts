import { useSyncExternalStore } from 'react'
import { Platform, useWindowDimensions, type ScaledSize } from 'react-native'

type DimensionQuery = (window: ScaledSize) => boolean

/** By the window's width, in layout units. */
export const dimensionQueries = {
  isSmall: ({ width }) => width < 600,
  isMedium: ({ width }) => width >= 600 && width < 1200,
  isLarge: ({ width }) => width >= 1200,
  aboveSmall: ({ width }) => width >= 600,
  belowLarge: ({ width }) => width < 1200,
} satisfies Record<string, DimensionQuery>

const sizes = {
  small: dimensionQueries.isSmall,
  medium: dimensionQueries.isMedium,
  large: dimensionQueries.isLarge,
}

/** The answers to the queries for the window as it is, under their names. */
export function useWindowDimensionsQuery(): Record<keyof typeof sizes, boolean>
export function useWindowDimensionsQuery<Name extends string>(
  queries: Record<Name, DimensionQuery>,
): Record<Name, boolean>
export function useWindowDimensionsQuery(queries: Record<string, DimensionQuery> = sizes) {
  const window = useWindowDimensions()
  return Object.fromEntries(Object.entries(queries).map(([name, query]) => [name, query(window)]))
}

const getWindow = () => (Platform.OS === 'web' ? window : undefined)
const getViewport = () => getWindow()?.visualViewport

const onResizeOf = (getTarget: () => EventTarget | null | undefined) => (onResize: () => void) => {
  const target = getTarget()
  target?.addEventListener('resize', onResize)
  return () => target?.removeEventListener('resize', onResize)
}

const onWindowResize = onResizeOf(getWindow)
const onViewportResize = onResizeOf(getViewport)

/** The height of the page in the browser, without the browser's own bars; 0 on phones. */
export const measureHeight = (): number =>
  getWindow()?.document.documentElement.clientHeight || getWindow()?.innerHeight || 0

/** For views that fill the page. */
export const use100vh = (): number | '100%' => useSyncExternalStore(onWindowResize, () => measureHeight() || '100%')

/** What the browser shows of the page, without the keyboard; 0 by 0 on phones. */
export const useViewportDimensions = (): { width: number; height: number } => ({
  width: useSyncExternalStore(onViewportResize, () => getViewport()?.width ?? 0),
  height: useSyncExternalStore(onViewportResize, () => getViewport()?.height ?? 0),
})
