import { int, list, object, oneOf, optional, Problem, text, type Checked } from '../check'
import { whole } from '../paging'
import { found, inUnit } from '../router'
import { attributeEffect, checkState, deviceOf, stateOf, type DeviceAttributeEffect } from './devices'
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

const causes = oneOf('on', 'level', 'locked', 'open', 'motion_binary', 'contact_broken', 'current_temp')

const automationBody = object({
  name: optional(text()),
  device_attribute_causes: optional(
    list(object({ device_id: int(), attribute: causes, operator: oneOf('<', '==', '>'), value: text({ min: 1 }) })),
  ),
  device_attribute_effects: optional(list(attributeEffect)),
  scene_effects: optional(list(object({ scene_id: int() }), { max: 1 })),
  time_cause: optional(
    object({
      time: text({ matching: /^([01]\d|2[0-3]):[0-5]\d:00$/, as: 'a time of day like "18:30:00"' }),
      repeat_on: list(oneOf(...weekdays)),
    }),
  ),
})

export const emptyAutomation = {
  device_attribute_causes: [],
  device_attribute_effects: [],
  scene_effects: [],
  time_cause: { time: '', repeat_on: [] },
  user_notification_effects: [],
}

function checkAutomation(unit: Unit, automation: Checked<typeof automationBody>) {
  const { device_attribute_causes = [], device_attribute_effects = [], scene_effects = [] } = automation
  for (const { device_id, attribute, operator } of device_attribute_causes) {
    if (stateOf(deviceOf(unit, device_id), attribute) === undefined) {
      throw new Problem(`device ${device_id} has no "${attribute}"`)
    }
    if (operator !== '==' && attribute !== 'current_temp') throw new Problem(`"${attribute}" compares with "==" only`)
  }
  for (const { device_id, attribute, target_state } of device_attribute_effects) {
    checkState(deviceOf(unit, device_id), { name: attribute, state: target_state })
  }
  for (const { scene_id } of scene_effects) {
    found(
      unit.scenes.find(({ id }) => id === scene_id),
      'scene',
    )
  }
  if (scene_effects.length && device_attribute_effects.length)
    throw new Problem('body has both device and scene effects')
}

const automationOf = (unit: Unit, id: string) =>
  found(
    unit.automations.find((automation) => String(automation.id) === id),
    'automation',
  )

export const automationRoutes = [
  inUnit('GET /v2/units/:unitId/automations', ({ unit }) => whole(unit.automations)),

  inUnit('GET /v2/units/:unitId/automations/:automationId', ({ unit, params }) =>
    automationOf(unit, params.automationId),
  ),

  inUnit('POST /v2/units/:unitId/automations', { body: automationBody }, ({ world, unit, body }) => {
    checkAutomation(unit, body)
    const automation: Automation = { id: world.newId(), ...emptyAutomation, ...body }
    unit.automations.push(automation)
    return automation
  }),

  inUnit('PATCH /v2/units/:unitId/automations/:automationId', { body: automationBody }, ({ unit, params, body }) => {
    const automation = automationOf(unit, params.automationId)
    checkAutomation(unit, body)
    return Object.assign(automation, body)
  }),

  inUnit('DELETE /v2/units/:unitId/automations/:automationId', ({ unit, params }) => {
    unit.automations.splice(unit.automations.indexOf(automationOf(unit, params.automationId)), 1)
  }),
]
