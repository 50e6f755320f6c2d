/*
 * Shows the bare controls of several device types on one page, followed by a list of device cards
 * and its loading state. Lock, shades and thermostat keep their values in local state, so they
 * answer to presses without a server. The other controls get callbacks that do nothing, and the
 * cards a mutation that changes nothing. A query client and the device configuration wrap
 * everything.
 */
import { DeviceConfig, type DeviceStatus } from '@habitra/device-kit'
import * as controls from '@habitra/device-kit/controls'
import { toDevice } from '@habitra/device-kit/fixtures'
import type { ThermostatFanMode, ThermostatMode } from '@habitra/device-kit/thermostat'
import { Slider } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { useState } from 'react'
import { ScrollView } from 'react-native'

/**
 * The first two are the same locked door, but the second has another id, no name and no
 * connection, which shows how a card copes with that. The third is a thermostat that is switched
 * off.
 */
const devices = [
  toDevice('entry_control', { locked: 'true' }),
  toDevice('entry_control', { locked: 'true' }, { id: 9, name: '', online: false }),
  toDevice('thermostat', { mode: 'off', fan_mode: 'auto' }, { id: 8, name: 'Hallway' }),
]

/**
 * Reaches the cards as the offline text for locks, so it concerns the second device above.
 */
const help = { title: 'Offline', body: 'Your code still opens the door.' }

function Lock() {
  // One flag disables one button and enables the other, so at any time just the opposite action
  // can be pressed. It starts locked, with unlocking on offer.
  const [isLocked, setLocked] = useState(true)
  return (
    <controls.DeviceLockControls
      lockDisabled={isLocked}
      unlockDisabled={!isLocked}
      onLock={() => setLocked(true)}
      onUnlock={() => setLocked(false)}
    />
  )
}

function Shades() {
  // The slider and the two buttons write the same level: closing jumps to 0, opening to 100, and
  // dragging sets what lies between.
  const [level, setLevel] = useState(40)
  return (
    <controls.DeviceShadesControls
      status="open25"
      level={level}
      onLevelChange={setLevel}
      onClose={() => setLevel(0)}
      onOpen={() => setLevel(100)}
      SliderComponent={Slider}
    />
  )
}

function Thermostat() {
  const [mode, setMode] = useState<ThermostatMode>('auto')
  const [fanMode, setFanMode] = useState<ThermostatFanMode>('auto')
  const [heatingSetpoint, setHeatingSetpoint] = useState(68)
  const [coolingSetpoint, setCoolingSetpoint] = useState(74)
  // Derived from the mode alone: off gives off, any other mode counts as idle, whatever the
  // setpoints are.
  const status: DeviceStatus = mode === 'off' ? 'off' : 'autoIdle'
  return (
    <controls.DeviceThermostatControls
      status={status}
      thermostatScale="celsius"
      mode={mode}
      fanMode={fanMode}
      heatingSetpoint={heatingSetpoint}
      coolingSetpoint={coolingSetpoint}
      onMode={setMode}
      onFanMode={setFanMode}
      onHeatingSetpointChange={setHeatingSetpoint}
      onCoolingSetpointChange={setCoolingSetpoint}
    />
  )
}

/**
 * Created once outside the component, so a new render keeps the same client and its cache.
 */
const client = new QueryClient()
/**
 * Resolves at once, so a card sees its request succeed although no device changes.
 */
const mutate = () => Promise.resolve()
const ignore = () => {}

export default function DeviceControlsSketch() {
  const { colors } = useTheme()
  return (
    <QueryClientProvider client={client}>
      <DeviceConfig.Provider isConfigLoaded>
        <ScrollView
          style={{ backgroundColor: colors.pageBackground }}
          contentContainerStyle={{ alignItems: 'center', padding: 16, gap: 32 }}
        >
          <Lock />
          <controls.DeviceSwitchControls onOff={ignore} onOn={ignore} />
          <controls.DeviceGarageDoorControls onClose={ignore} onOpen={ignore} />
          <controls.DeviceGarageDoorControls disabled onClose={ignore} onOpen={ignore} />
          <controls.DeviceFlowSensorControls status="noLeakOpen" openDisabled onClose={ignore} onOpen={ignore} />
          <Shades />
          <Thermostat />
          <controls.DeviceCards
            devices={devices}
            mutate={mutate}
            deviceStateOptions={{ lock: { labels: { lock: { offline: help } } } }}
            style={{ width: 328 }}
          />
          <controls.DeviceCards isLoading numLoadingItems={1} mutate={mutate} style={{ width: 328 }} />
        </ScrollView>
      </DeviceConfig.Provider>
    </QueryClientProvider>
  )
}
