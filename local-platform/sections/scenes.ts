/*
 * Stores a unit's scenes and runs them. Both creating and changing a scene go through `sceneFrom`,
 * which checks the wanted states against the unit's devices and adds device names and types.
 * Running one sends its states to the devices through `command`, after the reply has gone out.
 */
import type { SceneBody } from '../../src/utils/scenes/api'
import { int, list, object, Problem, text, type Checked } from '../check'
import { whole } from '../paging'
import { inUnit, signedIn, withId } from '../router'
import type { World } from '../world'
import { attributeEffect, checkState, command, deviceOf, type DeviceAttributeEffect } from './devices'
import type { DeviceType } from './deviceTypes'
import { unitOfHub } from './hubs'
import type { Unit } from './units'

export type Scene = {
  id: number
  name: string
  icon: string
  color: string
  device_states: (DeviceAttributeEffect & { device_name: string; device_type: DeviceType })[]
}

/**
 * Shared by the bodies of POST and PATCH, so both accept the same ranges; PATCH adds the id. None
 * is optional, so a PATCH carries the whole scene.
 */
const members = {
  name: text({ min: 4, max: 25 }),
  icon: text({ min: 1 }),
  color: text({ matching: /^#[0-9A-F]{6}$/i, as: 'a color like "#1479BC"' }),
  device_states: list(attributeEffect, { min: 1 }),
} satisfies Record<keyof SceneBody, unknown>
const sceneBody = object(members)

/** Names and types are filled in from the devices. */
export const sceneFrom = (unit: Unit, id: number, { device_states, ...scene }: Checked<typeof sceneBody>): Scene => ({
  id,
  ...scene,
  device_states: device_states.map((effect) => {
    const device = deviceOf(unit, effect.device_id)
    // A scene says `attribute` and `target_state` where devices say `name` and `state`; `execute`
    // translates the same way.
    checkState(device, { name: effect.attribute, state: effect.target_state })
    return { ...effect, device_name: device.name, device_type: device.type }
  }),
})

const sceneOf = ({ scenes }: Unit, id: string) => withId(scenes, id, 'scene')

/**
 * Goes through the states in their stored order, one command each, so for two states of the same
 * attribute the later one is sent last. A device that has left the unit since the scene was saved
 * is skipped and the others still get their commands.
 */
function execute(world: World, unit: Unit, { device_states }: Scene) {
  for (const { device_id, attribute, target_state } of device_states) {
    const device = unit.devices.find(({ id }) => id === device_id)
    if (device) command(world, unit, device, [{ name: attribute, state: target_state }])
  }
}

export const sceneRoutes = [
  inUnit('GET /v2/units/:unitId/scenes', ({ unit }) => whole(unit.scenes)),

  inUnit('GET /v1/units/:unitId/scenes/:sceneId', ({ unit, params }) => sceneOf(unit, params.sceneId)),

  signedIn('GET /v1/hubs/:hubId/scenes/:sceneId', ({ world, resident, params }) => ({
    data: sceneOf(unitOfHub(world, resident, params.hubId), params.sceneId),
  })),

  inUnit('POST /v2/units/:unitId/scenes', { body: sceneBody }, ({ world, unit, body }) => {
    const scene = sceneFrom(unit, world.newId(), body)
    unit.scenes.push(scene)
    return scene
  }),

  inUnit(
    'PATCH /v2/units/:unitId/scenes/:sceneId',
    { body: object({ id: int(), ...members }) },
    ({ unit, params, body: { id, ...body } }) => {
      const scene = sceneOf(unit, params.sceneId)
      if (id !== scene.id) throw new Problem('body.id must be the id in the path')
      // `sceneFrom` finishes its checks before `Object.assign` writes, so a refused state leaves
      // the old scene whole. Writing into the existing object keeps its place in `unit.scenes`.
      return Object.assign(scene, sceneFrom(unit, scene.id, body))
    },
  ),

  inUnit('DELETE /v2/units/:unitId/scenes/:sceneId', ({ unit, params }) => {
    unit.scenes.splice(unit.scenes.indexOf(sceneOf(unit, params.sceneId)), 1)
  }),

  inUnit('POST /v2/units/:unitId/scenes/:sceneId/execute', ({ world, unit, params, afterReply }) => {
    // Looked up before the reply, so a bad id is dealt with in the request itself; only the
    // commands wait.
    const scene = sceneOf(unit, params.sceneId)
    afterReply(() => execute(world, unit, scene))
  }),
]
