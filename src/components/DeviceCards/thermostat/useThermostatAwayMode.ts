import { DeviceConfig } from '@habitra/device-kit'
import { afterInteractions } from '@habitra/utils'
import { useNavigation } from '@react-navigation/native'
import { useAwayMode } from '../../../hooks/awayMode'
import { usePatchAndPause } from '../../../utils/awayMode'

/** Away mode as a thermostat's card takes it. Whoever never set it up here can still switch it off. */
export function useThermostatAwayMode(deviceId: number) {
  const { navigate } = useNavigation()
  const { data: awayMode, configured } = useAwayMode()
  const uiElement = DeviceConfig.useUiElement() ?? ''
  const { mutateAsync } = usePatchAndPause({ uiElement, updates: { thermostat: awayMode?.settings } })
  return {
    pause: mutateAsync,
    isPauseConfigured: configured,
    // The card first takes the button back and gives the keyboard another, which it finds again on its return.
    configurePause: () => void afterInteractions(() => navigate('AwayModeSettingsNotConfigured', { deviceId })),
  }
}
