import { useLatest } from '@habitra/hooks'
import { createContext, useContext, useEffect, useRef, type PropsWithChildren } from 'react'
import { HubStatus, useHubStatus, type ValueOf } from '../../hooks/persona'
import { useMessageBanner } from '../../utils/banners'
import { useUnitId } from '../../utils/units'
import { localeStrings, useOfflineBannerContext } from '../OfflineBanner'

export interface HubOfflineBannerContextValue {
  hubStatus: ValueOf<typeof HubStatus>
  /**
   * Runs the action and gives what it returns, or says that it isn't available while the hub is offline. Checks the hub
   * when it is called.
   */
  unavailableHubOffline: (action: () => unknown) => unknown
}

const HubOfflineBannerContext = createContext<HubOfflineBannerContextValue>({
  hubStatus: HubStatus.HubOnline,
  unavailableHubOffline: (action) => action(),
})

export const useHubOfflineBannerContext = () => useContext(HubOfflineBannerContext)

/** Keeps the offline banner informed of the hub. Must be inside the providers of that banner and of the persona. */
export function HubOfflineBannerProvider({ children }: PropsWithChildren) {
  const hubStatus = useHubStatus()
  const unitId = useUnitId()
  const { setHubStatus } = useOfflineBannerContext()
  const showMessage = useMessageBanner()
  const latest = useLatest(hubStatus)
  const withdraw = useRef<() => void>(undefined)

  useEffect(() => {
    setHubStatus(hubStatus)
    if (hubStatus !== HubStatus.HubOffline) withdraw.current?.()
  }, [unitId, hubStatus, setHubStatus])
  // Undefined between two units, so that the hub of one isn't taken for the hub of the other.
  useEffect(() => () => setHubStatus(HubStatus.HubUndefined), [unitId, setHubStatus])

  const unavailableHubOffline = (action: () => unknown) => {
    if (latest.current !== HubStatus.HubOffline) return action()
    withdraw.current = showMessage({ color: 'warning', text: localeStrings.not_available_hub_offline })
  }
  return <HubOfflineBannerContext value={{ hubStatus, unavailableHubOffline }}>{children}</HubOfflineBannerContext>
}
