import { DeviceBadgeBatteryLevel } from '@habitra/device-kit'
import type { ComponentProps } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { ThermostatSign } from '../../../ThermostatSign'

interface Placed {
  style: StyleProp<ViewStyle>
}

const sign = (kind: ComponentProps<typeof ThermostatSign>['kind']) =>
  function Sign({ style }: Placed) {
    return <ThermostatSign kind={kind} style={style} />
  }

/** What stands in the corners of a thermostat's badge. */
export const DeviceThermostatBadgeAdornment = {
  Auto: sign('auto'),
  Heat: sign('heat'),
  EHeat: sign('emergencyHeat'),
  Cool: sign('cool'),
  Off: sign('off'),
  Paused: sign('paused'),
  FanOff: sign('fan'),
  Battery: ({ style, batteryLevel }: Placed & { batteryLevel: number }) => (
    <View style={style}>
      <DeviceBadgeBatteryLevel size={21} batteryLevel={batteryLevel} />
    </View>
  ),
}
