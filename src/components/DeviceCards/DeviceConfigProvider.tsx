import { DeviceConfig, type DeviceCommand } from '@habitra/device-kit'
import { CloseCircleSolid, InformationSolid } from '@habitra/icons'
import { BannerAction, BannerIcon, useBanner, type BannerHandle } from '@habitra/native-ui'
import { useQueryClient } from '@tanstack/react-query'
import { useRef, type PropsWithChildren } from 'react'
import { useAreReadingsCurrent } from '../../hooks/devices'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import { useUnitQuery } from '../../hooks/units'
import { logEvent } from '../../utils/analytics'
import { devicesQueryKey } from '../../utils/devices'
import { common } from '../../utils/strings'
import { useOfflineBannerContext } from '../OfflineBanner'
import { deviceBannerEvent } from './events'
import { getDeviceStateOptions } from './stateOptions'
import { useMutateEvent } from './useMutateEvent'

type Level = 'error' | 'warning'

/** Stands around a screen of device cards, which analytics knows as `uiElement`. */
export function DeviceConfigProvider({ uiElement, children }: PropsWithChildren<{ uiElement: string }>) {
  const { isOnline, unavailableOffline } = useOfflineBannerContext()
  const { isFetched } = useUnitQuery()
  const temperatureScale = useTemperatureScale()
  const client = useQueryClient()
  const { showMessage, clearMessage } = useDeviceMessage()
  const countCommand = useMutateEvent({ uiElement })
  const lastCommand = useRef<DeviceCommand>(undefined)

  const onMutate = (command: DeviceCommand) => {
    clearMessage()
    countCommand(command)
    lastCommand.current = command
  }
  const onMessage = (message: string, level: Level) => {
    // Whatever became of the command, the card goes back to the last reading: it should be a fresh one.
    void client.invalidateQueries({ queryKey: devicesQueryKey })
    void unavailableOffline(() => {
      showMessage(message, level)
      logEvent(deviceBannerEvent({ level, uiElement, command: lastCommand.current }))
    })
  }

  return (
    <DeviceConfig.Provider
      config={{ temperatureScale }}
      deviceStateOptions={getDeviceStateOptions(isOnline ? 'online' : 'offline')}
      isConfigLoaded={isFetched}
      areReadingsCurrent={useAreReadingsCurrent()}
      onMessage={onMessage}
      onMutate={onMutate}
    >
      {children}
    </DeviceConfig.Provider>
  )
}

const icons = { error: CloseCircleSolid, warning: InformationSolid }

function useDeviceMessage() {
  const { add, clear } = useBanner()
  const shown = useRef<BannerHandle>(undefined)

  const showMessage = (message: string, level: Level) => {
    shown.current = add({
      color: level,
      raised: true,
      border: false,
      children: message,
      leftDetail: <BannerIcon icon={icons[level]} />,
      bottomDetail: <BannerAction label={common.localeStrings.dismiss} onPress={() => clear()} />,
    })
  }
  /** A new command makes what became of the last one old news. */
  const clearMessage = () => {
    if (shown.current !== undefined) clear(shown.current)
  }
  return { showMessage, clearMessage }
}
