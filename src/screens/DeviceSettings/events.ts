/*
 * Reports changed settings to analytics. A table maps each setting to a function that builds its
 * event, and the logger walks that table, comparing submitted with initial values.
 */
import { logEvent, type AnalyticsEvent } from '../../utils/analytics'
import type { ThermostatDisplaySettings } from './settings'

const event = (what: string, uiElement: string): AnalyticsEvent => ({
  name: 'device_settings',
  description: `User changed ${what}`,
  uiElement: `Device Settings - ${uiElement}`,
})

const scaleEvent = (scale: 'F' | 'C') => event(`Temperature Scale to ${scale}`, `Temperature Scale to ${scale}`)

/**
 * Keyed by every setting, so the compiler asks for an event when one is added. The key order is
 * also the order of logging.
 */
const events: Record<keyof ThermostatDisplaySettings, (values: ThermostatDisplaySettings) => AnalyticsEvent> = {
  activeDisplayBrightness: () => event('active display brightness', 'Active Display Brightness'),
  inactiveDisplayBrightness: () => event('inactive display brightness', 'Inactive Display Brightness'),
  displayTimeout: () => event('display timeout', 'Display Timeout'),
  // Whatever isn't "Fahrenheit" is reported as "C", an empty scale included.
  temperatureScale: ({ temperatureScale }) => scaleEvent(temperatureScale === 'Fahrenheit' ? 'F' : 'C'),
}

/** One event for each setting that has changed. */
export function logDeviceSettingsEvents({
  values,
  initialValues,
}: Record<'values' | 'initialValues', ThermostatDisplaySettings>) {
  for (const name of Object.keys(events) as (keyof ThermostatDisplaySettings)[]) {
    // A setting that isn't offered is undefined on both sides and logs nothing.
    if (values[name] !== initialValues[name]) logEvent(events[name](values))
  }
}
