import { afterInteractions } from '@habitra/utils'
import { useNavigationContainerRef } from '@react-navigation/native'
import { useRef } from 'react'
import { crashReporting } from '../bridges/crashReporting'
import { customTraceStart, customTraceStop } from '../utils/customTraces'

/** Measures how long each change of the screen takes, and leaves a trail for crash reports. */
export function useRouteChanges() {
  const container = useNavigationContainerRef()
  const last = useRef<string>(undefined)
  const getRoute = () => container.getCurrentRoute()?.name

  return {
    container,
    noteFirstRoute: () => {
      last.current = getRoute()
    },
    noteRoute: () => {
      const from = last.current
      const to = getRoute()
      last.current = to
      if (to && to !== from) void noteChange(from, to)
    },
  }
}

async function noteChange(from: string | undefined, to: string) {
  await customTraceStart(to)
  afterInteractions(() => void customTraceStop(to))
  crashReporting.addBreadcrumb({
    type: 'navigation',
    category: 'navigation',
    message: 'Route change',
    level: 'info',
    timestamp: Math.floor(Date.now() / 1000),
    data: { from, to },
  })
}
