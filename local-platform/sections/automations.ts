import type { AutomationBody, ScheduleBody } from '../../src/utils/automations/types'
import { int, isRecord, list, object, oneOf, optional, Problem, text, type Check, type Checked } from '../check'
import { whole } from '../paging'
import { inUnit, withId } from '../router'
import { attributeEffect, checkState, deviceOf, stateOf, type DeviceAttributeEffect } from './devices'
import { level, yesOrNo } from './deviceTypes'
import type { Unit } from './units'

export const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] as const
export type Weekday = (typeof weekdays)[number]

/** A schedule is one without causes and scenes, whose effects all name one device. */
export type Automation = {
  id: number
  name?: string
  device_attribute_causes: { device_id: number; attribute: string; operator: '<' | '==' | '>'; value: string }[]
  device_attribute_effects: DeviceAttributeEffect[]
  scene_effects: { scene_id: number }[]
  time_cause: { time: string; repeat_on: Weekday[] }
  user_notification_effects: unknown[]
  /** A preset of the community. */
  is_system_generated?: boolean
}

const causeAttributes = ['on', 'level', 'locked', 'open', 'motion_binary', 'contact_broken', 'current_temp'] as const
const causeValues: Record<(typeof causeAttributes)[number], Check<string>> = {
  on: yesOrNo,
  level,
  locked: yesOrNo,
  open: yesOrNo,
  motion_binary: yesOrNo,
  contact_broken: yesOrNo,
  current_temp: text({ matching: /^-?\d+(\.\d+)?$/, as: 'a temperature, as text' }),
}

const name = optional(text())
const effects = list(attributeEffect)
const causes = list(
  object({ device_id: int(), attribute: oneOf(...causeAttributes), operator: oneOf('<', '==', '>'), value: text() }),
)
const sceneEffects = list(object({ scene_id: int() }), { max: 1 })
const timeCause = object({
  time: text({ matching: /^([01]\d|2[0-3]):[0-5]\d:00$/, as: 'a time of day like "18:30:00"' }),
  repeat_on: list(oneOf(...weekdays)),
})

const newSchedule = object({
  name,
  device_attribute_effects: effects,
  time_cause: timeCause,
} satisfies Record<keyof ScheduleBody, unknown>)
const newAutomation = object({
  name,
  device_attribute_causes: causes,
  device_attribute_effects: effects,
  scene_effects: sceneEffects,
} satisfies Record<keyof AutomationBody, unknown>)
const newBody: Check<Changes> = (value, at) =>
  (isRecord(value) && 'time_cause' in value ? newSchedule : newAutomation)(value, at)

const changesBody = object({
  name,
  device_attribute_causes: optional(causes),
  device_attribute_effects: optional(effects),
  scene_effects: optional(sceneEffects),
  time_cause: optional(timeCause),
} satisfies Record<keyof AutomationBody | keyof ScheduleBody, unknown>)
type Changes = Checked<typeof changesBody>

export const emptyAutomation = () => ({
  device_attribute_causes: [],
  device_attribute_effects: [],
  scene_effects: [],
  time_cause: { time: '', repeat_on: [] },
  user_notification_effects: [],
})

/** What is sent must name what the unit has; together with what is stored it must be a whole. */
function changed(unit: Unit, stored: Automation, changes: Changes): Automation {
  checkReferences(unit, changes)
  const automation = { ...stored, ...changes }
  const { device_attribute_causes, device_attribute_effects, scene_effects, time_cause } = automation
  if (scene_effects.length && device_attribute_effects.length) {
    throw new Problem('An automation has device effects or a scene, not both')
  }
  const devices = new Set(device_attribute_effects.map(({ device_id }) => device_id))
  if (time_cause.time && (device_attribute_causes.length || scene_effects.length || devices.size !== 1)) {
    throw new Problem('A schedule has no causes and no scene, and its effects name one device')
  }
  return automation
}

function checkReferences(unit: Unit, automation: Changes) {
  const { device_attribute_causes = [], device_attribute_effects = [], scene_effects = [] } = automation
  for (const { device_id, attribute, operator, value } of device_attribute_causes) {
    if (stateOf(deviceOf(unit, device_id), attribute) === undefined) {
      throw new Problem(`device ${device_id} has no "${attribute}"`)
    }
    if (operator !== '==' && attribute !== 'current_temp') throw new Problem(`"${attribute}" compares with "==" only`)
    causeValues[attribute](value, `${attribute} of device ${device_id}`)
  }
  for (const { device_id, attribute, target_state } of device_attribute_effects) {
    checkState(deviceOf(unit, device_id), { name: attribute, state: target_state })
  }
  for (const { scene_id } of scene_effects) withId(unit.scenes, scene_id, 'scene')
}

const automationOf = ({ automations }: Unit, id: string) => withId(automations, id, 'automation')

export const automationRoutes = [
  inUnit('GET /v2/units/:unitId/automations', ({ unit }) => whole(unit.automations)),

  inUnit('GET /v2/units/:unitId/automations/:automationId', ({ unit, params }) =>
    automationOf(unit, params.automationId),
  ),

  inUnit('POST /v2/units/:unitId/automations', { body: newBody }, ({ world, unit, body }) => {
    const automation = changed(unit, { id: world.newId(), ...emptyAutomation() }, body)
    unit.automations.push(automation)
    return automation
  }),

  inUnit('PATCH /v2/units/:unitId/automations/:automationId', { body: changesBody }, ({ unit, params, body }) => {
    const automation = automationOf(unit, params.automationId)
    return Object.assign(automation, changed(unit, automation, body))
  }),

  inUnit('DELETE /v2/units/:unitId/automations/:automationId', ({ unit, params }) => {
    unit.automations.splice(unit.automations.indexOf(automationOf(unit, params.automationId)), 1)
  }),
]
