import type { DeviceCardProps } from '@habitra/device-kit'
import { spacingGlobals } from '@habitra/tokens'
import { View } from 'react-native'
import { useWidgetVariantFeatureHighlights } from '../../../../hooks/widgetVariant'
import { UnreadDot } from '../../../UnreadDot'
import { useThermostatAwayMode } from '../useThermostatAwayMode'
import { DeviceThermostatCard } from './DeviceThermostatCard'

/** The compact card, with a mark on it until the resident has seen that there is another. */
export function ThermostatDeviceCard(props: DeviceCardProps) {
  const { data: highlights } = useWidgetVariantFeatureHighlights()
  return (
    <View style={{ alignSelf: 'center', width: '100%', maxWidth: 432 }}>
      {!highlights?.dismissedWidgetVariantThermostatCard && (
        <UnreadDot style={{ top: spacingGlobals.xs, right: spacingGlobals.xs, zIndex: 1 }} />
      )}
      <DeviceThermostatCard {...props} {...useThermostatAwayMode(props.device.id)} />
    </View>
  )
}
