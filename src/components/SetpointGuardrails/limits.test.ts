import { toDevice } from '@habitra/device-kit/fixtures'
import { getSetpointAssistiveText } from './limits'

const both = { min_cool_setpoint: '68', max_heat_setpoint: 78 }

test.each([
  [both, 'auto', 'fahrenheit', /minimum setpoint of 68°F and a maximum setpoint of 78°F$/],
  [both, 'heat', 'celsius', /maximum setpoint of 25.5°C$/],
  [both, 'cool', 'fahrenheit', /minimum setpoint of 68°F$/],
  [both, 'off', 'fahrenheit', /^$/],
  [{ max_heat_setpoint: 78 }, 'auto', 'fahrenheit', /maximum setpoint of 78°F$/],
  [{ min_cool_setpoint: 0, max_heat_setpoint: '' }, 'auto', 'fahrenheit', /^$/],
] as const)('the limits %p in the mode "%s"', (limits, mode, temperatureScale, text) => {
  const ui_control_options = Object.entries(limits).map(([name, value]) => ({ name, value }))
  const device = toDevice('thermostat', { mode }, { ui_control_options })
  expect(getSetpointAssistiveText({ device, temperatureScale })).toMatch(text)
})
