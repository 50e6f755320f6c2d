import { DeviceConfig, type DeviceCommand } from '@habitra/device-kit'
import type { TemperatureUnit } from '@habitra/formatters'
import { InformationSolid } from '@habitra/icons'
import { afterInteractions } from '@habitra/utils'
import { useQueryClient } from '@tanstack/react-query'
import { useRef, type PropsWithChildren } from 'react'
import { doubtReadings, getFollowedDevice, useAreReadingsCurrent } from '../../hooks/devices'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import { useUnitQuery } from '../../hooks/units'
import { logEvent } from '../../utils/analytics'
import { useMessageBanner } from '../../utils/banners'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { hubQueryKey } from '../../utils/hubs'
import { readOnceMore } from '../../utils/queryClient'
import { useUnitId } from '../../utils/units'
import { useOfflineBannerContext } from '../OfflineBanner'
import { deviceBannerEvent } from './events'
import { getDeviceStateOptions } from './stateOptions'
import { useMutateEvent } from './useMutateEvent'

type Level = 'error' | 'warning'

type Props = PropsWithChildren<{
  /** The screen's name in analytics. */
  uiElement: string
  /** By default the unit's scale. */
  temperatureScale?: TemperatureUnit
}>

/** Goes around the device cards of a screen, or around a single card that differs. */
export function DeviceConfigProvider({ uiElement, temperatureScale, children }: Props) {
  const { isOnline, unavailableOffline } = useOfflineBannerContext()
  const { isFetched, failureCount } = useUnitQuery()
  const unitScale = useTemperatureScale()
  const unitId = useUnitId()
  const client = useQueryClient()
  const showMessage = useMessageBanner()
  const countCommand = useMutateEvent({ uiElement })
  const lastCommand = useRef<DeviceCommand>(undefined)

  const onMutate = (command: DeviceCommand) => {
    lastCommand.current = command
    afterInteractions(() => countCommand(command))
  }
  const onMessage = (message: string, level: Level) => {
    // Whatever became of the command, the card goes back to the last reading: it should be a fresh one.
    readOnceMore(getUnitDevicesQueryKey(unitId))
    if (level === 'warning') doubtReadings(unitId)
    // A hub that has gone offline is the likely reason.
    void client.invalidateQueries({ queryKey: hubQueryKey })
    let withdraw: (() => void) | undefined
    void unavailableOffline(() => {
      const icon = level === 'warning' ? InformationSolid : undefined
      withdraw = showMessage({ color: level, text: message, icon, dismissBelow: true })
      logEvent(deviceBannerEvent({ level, uiElement, command: lastCommand.current }))
    })
    return () => withdraw?.()
  }

  return (
    <DeviceConfig.Provider
      uiElement={uiElement}
      config={{ temperatureScale: temperatureScale ?? unitScale }}
      deviceStateOptions={getDeviceStateOptions(isOnline ? 'online' : 'offline')}
      // A unit that can't be read keeps nobody from locking the door.
      isConfigLoaded={isFetched || failureCount > 0}
      areReadingsCurrent={useAreReadingsCurrent()}
      onMessage={onMessage}
      onMutate={onMutate}
      getDevice={getFollowedDevice}
    >
      {children}
    </DeviceConfig.Provider>
  )
}
