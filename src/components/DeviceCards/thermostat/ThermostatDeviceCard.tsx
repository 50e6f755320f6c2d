import { DeviceConfig, type DeviceCardProps } from '@habitra/device-kit'
import { spacingGlobals } from '@habitra/tokens'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useAwayMode } from '../../../hooks/awayMode'
import { useWidgetVariantFeatureHighlights } from '../../../hooks/widgetVariant'
import { usePatchAndPause } from '../../../utils/awayMode'
import {
  getSetpointLimits,
  SetpointAlertCoolBanner,
  SetpointAlertHeatBanner,
  useGuardrailsDismissal,
} from '../../SetpointGuardrails'
import { UnreadDot } from '../../UnreadDot'
import { DeviceThermostatCard } from './DeviceThermostatCard'

/** A thermostat with away mode and its community's limits. */
export function ThermostatDeviceCard(props: DeviceCardProps) {
  const { device } = props
  const { temperatureScale } = DeviceConfig.useConfig()
  const { data: highlights } = useWidgetVariantFeatureHighlights()
  const { minCoolSetpoint, maxHeatSetpoint } = getSetpointLimits(device.ui_control_options)
  const guardrails = useGuardrailsDismissal()
  return (
    <View style={{ alignSelf: 'center', width: '100%', maxWidth: 432 }}>
      {!highlights?.dismissedWidgetVariantThermostatCard && (
        <UnreadDot style={{ top: spacingGlobals.xs, right: spacingGlobals.xs, zIndex: 1 }} />
      )}
      <DeviceThermostatCard
        {...props}
        {...useThermostatAwayMode(device.id)}
        min={minCoolSetpoint}
        max={maxHeatSetpoint}
        onCoolingSetpoint={guardrails.onCoolingSetpoint}
        onHeatingSetpoint={guardrails.onHeatingSetpoint}
        renderDetails={({ heatingSetpoint, coolingSetpoint }) => (
          <>
            <SetpointAlertHeatBanner
              value={heatingSetpoint}
              max={maxHeatSetpoint}
              isDismissed={guardrails.dismissedGuardrailHeat}
              onClose={guardrails.onSetpointBannerHeatClose}
              temperatureScale={temperatureScale}
            />
            <SetpointAlertCoolBanner
              value={coolingSetpoint}
              min={minCoolSetpoint}
              isDismissed={guardrails.dismissedGuardrailCool}
              onClose={guardrails.onSetpointBannerCoolClose}
              temperatureScale={temperatureScale}
            />
          </>
        )}
      />
    </View>
  )
}

/** Away mode as a thermostat's card takes it. Whoever never set it up here can still switch it off. */
export function useThermostatAwayMode(deviceId: number) {
  const { navigate } = useNavigation()
  const { data: awayMode, configured } = useAwayMode()
  const uiElement = DeviceConfig.useUiElement() ?? ''
  const { mutateAsync } = usePatchAndPause({ uiElement, updates: { thermostat: awayMode?.settings } })
  return {
    pause: mutateAsync,
    isPauseConfigured: configured,
    configurePause: () => navigate('AwayModeSettingsNotConfigured', { deviceId }),
  }
}
