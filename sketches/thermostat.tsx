/*
 * Shows a thermostat card, the detail controls and a badge for each listed status. One call
 * supplies the props of both the card and the detail, so they work on the same device. The query
 * client and the device configuration are provided above the component that makes this call.
 */
import { DeviceConfig, type DeviceStatus } from '@habitra/device-kit'
import { useObedientDevice } from '@habitra/device-kit/fixtures'
import {
  DeviceThermostatBadge,
  DeviceThermostatBadgeStatic,
  DeviceThermostatCard,
  useDeviceThermostatState,
} from '@habitra/device-kit/thermostat'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { ScrollView, View } from 'react-native'

/**
 * All states are text, numbers too: the heating setpoint starts as "68", and the supported modes
 * are one text joined by commas.
 */
const states = {
  mode: 'auto',
  fan_mode: 'auto',
  operating_state: 'idle',
  heating_setpoint: '68',
  cooling_setpoint: '74',
  current_temp: '71',
  current_humidity: '45',
  supported_modes: 'heat,cool,auto,off,emergency_heat',
}

const statuses: DeviceStatus[] = [
  'fan',
  'autoIdle',
  'autoCool',
  'cool',
  'autoHeat',
  'heat',
  'off',
  'paused',
  'emergencyHeat',
  'offline',
]

/**
 * Wraps the hook in a component, so that the actions it returns can be placed as an element in the
 * layout.
 */
const Detail = (props: ReturnType<typeof useObedientDevice>) =>
  useDeviceThermostatState({ ...props, variation: 'detail' }).detailActions

function Thermostat() {
  const props = useObedientDevice('thermostat', states, { name: 'Hallway' })
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <DeviceThermostatCard {...props} />
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
        {statuses.map((status) => (
          <DeviceThermostatBadge key={status} status={status} fanMode="on" size={64} fillContainer />
        ))}
        <DeviceThermostatBadgeStatic
          status="heat"
          currentTemp={71}
          deviceStateOptions={{ isBadgeStatic: true, isBadgeDetail: true }}
          size={160}
          fillContainer
        />
        <DeviceThermostatBadgeStatic status="emergencyHeat" size={160} fillContainer />
      </View>
      <Detail {...props} />
    </ScrollView>
  )
}

/**
 * Made once for the module: a client created while rendering would start with an empty cache each
 * time.
 */
const client = new QueryClient()

export default function ThermostatSketch() {
  return (
    <QueryClientProvider client={client}>
      <DeviceConfig.Provider isConfigLoaded>
        <Thermostat />
      </DeviceConfig.Provider>
    </QueryClientProvider>
  )
}
