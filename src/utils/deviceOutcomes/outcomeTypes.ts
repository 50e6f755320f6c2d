import type { DeviceType } from '@habitra/device-kit'
import type { DeviceAttributeValues } from './values'
import { dimmer } from './rules/dimmer'
import { garageDoor } from './rules/garageDoor'
import { lightSwitch } from './rules/lightSwitch'
import { lock } from './rules/lock'
import type { OutcomeRules, TriggerRules } from './rules/rules'
import { sensor } from './rules/sensor'
import { shades } from './rules/shades'
import { thermostat } from './rules/thermostat'

/**
 * By the devices' types on the platform, what scenes, automations and schedules know of them, a file for each. Null for
 * those that can neither be set nor set anything off.
 */
const rules: Record<DeviceType, OutcomeRules | TriggerRules | null> = {
  switch_binary: lightSwitch,
  switch_multilevel: dimmer,
  thermostat,
  entry_control: lock,
  shade_control: shades,
  garage_door_controller: garageDoor,
  sensor_notification: sensor,
  sensor_flow: null,
  siren: null,
  repeater_slave: null,
}

const isKnown = (type: string | undefined): type is DeviceType => type !== undefined && Object.hasOwn(rules, type)
const canBeSet = (found: OutcomeRules | TriggerRules | null): found is OutcomeRules =>
  found !== null && 'firstOutcome' in found

/** Of a device that can set an automation off; null for one that can't, nothing for a type that the app doesn't know. */
export const getTriggerRules = (type: string | undefined) => (isKnown(type) ? rules[type] : undefined)

/** Of a device that can be set. */
export function getOutcomeRules(type: string | undefined) {
  const found = getTriggerRules(type) ?? null
  return canBeSet(found) ? found : null
}

const settable = Object.values(rules).filter(canBeSet)

/** The types of the devices that scenes, automations and schedules can set. */
export const outcomeTypes: readonly string[] = Object.keys(rules).filter(getOutcomeRules)
/** The kinds of the same devices. */
export const outcomeKinds = settable.map(({ kind }) => kind)
/** Where the choice of a trigger begins, by the devices' types. */
export const commonInitialAttributes: Partial<Record<string, DeviceAttributeValues>> = Object.fromEntries(
  Object.entries(rules).flatMap(([type, found]) => (found ? [[type, found.firstTrigger]] : [])),
)
/** What a new schedule sets, as text by the names of the attributes. */
export const firstScheduledStates = Object.fromEntries(
  settable.flatMap(({ schedule }) => (schedule ? [[schedule.attribute, schedule.choices[0][0]]] : [])),
)
