/*
 * Checks the bookkeeping of away mode without a platform or a socket. `getPatchesTodo` turns the
 * thermostats' readings into the changes still owed; `onAttributeChange` then collects the
 * confirming pushes, and `patchesAreEqual` compares both sides. The caller keeps what was
 * confirmed, as `setAwayValues` does.
 */
import { toDevice } from '@habitra/device-kit/fixtures'
import { getPatchesTodo, onAttributeChange, patchesAreEqual, type Patches } from './patches'

const thermostat = (id: number, states: Record<string, string>) => toDevice('thermostat', states, { id })
const mode = { name: 'mode', state: 'heat' }
const setpoint = { name: 'heating_setpoint', state: '60' }

test('a device gets the away values that it knows and does not have yet', () => {
  const devices = [
    thermostat(1, { mode: 'heat', heating_setpoint: '70' }),
    thermostat(2, { mode: 'heat', heating_setpoint: '60' }),
    thermostat(3, { mode: 'cool', cooling_setpoint: '75' }),
  ]
  // Thermostat 2 is at both values and gets no key; 3 has no heating setpoint, so only the mode is
  // asked of it.
  expect(getPatchesTodo({ devices, updates: { thermostat: [mode, setpoint] } })).toEqual({ 1: [setpoint], 3: [mode] })
})

test('a device that is about to leave its away value gets it anew', () => {
  const device = thermostat(1, { mode: 'heat', heating_setpoint: '60' })
  const attributes = device.attributes?.map((it) => (it.name === 'mode' ? it : { ...it, pending_state: '70' }))
  const patches = getPatchesTodo({ devices: [{ ...device, attributes }], updates: { thermostat: [mode, setpoint] } })
  expect(patches).toEqual({ 1: [setpoint] })
})

test('each device has to confirm its own changes, with the very state that was sent', () => {
  const patchesTodo: Patches = { 1: [mode, setpoint], 2: [setpoint] }
  let patchesDone: Patches = {}
  const push = (device_id: number, name: string, last_read_state: string) =>
    onAttributeChange({
      resp: { device_id, name, last_read_state },
      onFoundUpdate: (confirmed) => (patchesDone = { ...patchesDone, ...confirmed }),
      patchesDone,
      patchesTodo,
    })

  // The repeated push stores the setpoint twice, and before the mode; neither may matter. 61
  // differs from the 60 that was sent, and device 3 owes nothing.
  push(1, 'heating_setpoint', '60')
  push(1, 'heating_setpoint', '60')
  push(1, 'mode', 'heat')
  push(2, 'heating_setpoint', '61')
  push(3, 'heating_setpoint', '60')
  expect(patchesAreEqual(patchesTodo, patchesDone)).toBe(false)
  push(2, 'heating_setpoint', '60')
  expect(patchesAreEqual(patchesTodo, patchesDone)).toBe(true)
})
