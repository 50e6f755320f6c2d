/*
 * Shows the detail view of each device type in one scrolling column, with a repeater and an
 * offline siren below. A table pairs every view with a device type, its starting states and
 * changes to the record. One small component turns a row into a device through a fixture hook and
 * hands the result to the view as props. The tests then operate these devices and wait for the new
 * state.
 */
import { DeviceCard, DeviceConfig, type DeviceRecord } from '@habitra/device-kit'
import * as details from '@habitra/device-kit/details'
import { useObedientDevice } from '@habitra/device-kit/fixtures'
import { useTheme } from '@habitra/tokens'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import type { ComponentType } from 'react'
import { ScrollView } from 'react-native'

/**
 * States are text throughout, also for numbers and yes or no, such as '40' or 'true'. The optional
 * changes override parts of the device record, such as its name or whether it is online.
 */
type Row = {
  View: ComponentType<details.DeviceDetailProps>
  type: string
  states: Record<string, string>
  changes?: Partial<DeviceRecord>
}

/**
 * The room is at 66 and the heat setpoint at 68, which fits the state of heating. One step up
 * gives the 69 that the test expects.
 */
const thermostat = {
  mode: 'heat',
  fan_mode: 'auto',
  operating_state: 'heating',
  heating_setpoint: '68',
  cooling_setpoint: '74',
  current_temp: '66',
}

/**
 * The type also serves as the React key below, so a type may appear in one row only.
 */
const rows: Row[] = [
  { View: details.DeviceLock, type: 'entry_control', states: { locked: 'true' } },
  { View: details.DeviceThermostat, type: 'thermostat', states: thermostat, changes: { name: 'Hallway' } },
  { View: details.DeviceDimmer, type: 'switch_multilevel', states: { level: '40' }, changes: { name: 'Lamp' } },
  { View: details.DeviceShades, type: 'shade_control', states: { level: '0' }, changes: { name: 'Bedroom Shades' } },
  { View: details.DeviceSwitch, type: 'switch_binary', states: { on: 'true' }, changes: { name: 'Fan' } },
  {
    View: details.DeviceGarageDoor,
    type: 'garage_door_controller',
    states: { open: 'false' },
    changes: { name: 'Garage' },
  },
  {
    View: details.DeviceFlowSensor,
    type: 'sensor_flow',
    states: { leak: 'false', open: 'true' },
    changes: { online: false, name: 'Water Main' },
  },
  { View: details.DeviceLeakSensor, type: 'sensor_notification', states: { leak: 'true' }, changes: { name: 'Sink' } },
]

/**
 * A component per row gives each device its own hook call and so its own state. Calling the hook
 * inside the loop would break React's rule on hooks.
 */
const Device = ({ View, type, states, changes }: Row) => <View {...useObedientDevice(type, states, changes)} />

/** Its buttons have colours of their own. */
const OfflineCard = () => (
  <DeviceCard
    {...useObedientDevice('siren', { siren_active: 'false' }, { online: false, name: 'Siren' })}
    troubleshoot={() => {}}
    deviceStateOptions={{ labels: { siren: { offline: { title: 'Device is offline', body: 'Listen.' } } } }}
  />
)

/**
 * Lives outside the component so that renders share one cache.
 */
const client = new QueryClient()

export default function DevicesSketch() {
  const { colors } = useTheme()
  return (
    <QueryClientProvider client={client}>
      <DeviceConfig.Provider isConfigLoaded>
        <ScrollView
          style={{ backgroundColor: colors.pageBackground }}
          contentContainerStyle={{ alignItems: 'center', paddingBottom: 24 }}
        >
          {rows.map((row) => (
            <Device key={row.type} {...row} />
          ))}
          <details.DeviceRepeaterDetails
            status="alert"
            humidity={62}
            temperature={71}
            alerts={{ humidity: true, temperature: false }}
          />
          <OfflineCard />
        </ScrollView>
      </DeviceConfig.Provider>
    </QueryClientProvider>
  )
}
