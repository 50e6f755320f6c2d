import type { DeviceAttributeUpdate } from '@habitra/device-kit'
import type { PaginatedResponse } from '@habitra/hooks'
import { isValidHex } from '@habitra/utils'
import { objectToDeviceAttributes, type DeviceAttributeEffect } from '../deviceEffects'
import { getSending } from '../devices'
import { anyAnswer, answerWith, api, apiPath, whileAtTheDoor, type ReadOptions } from '../http'
import {
  hasNumericId,
  readablePage,
  readableRecord,
  readableRecords,
  toText,
  withTexts,
  type SentRecord,
} from '../readableRecords'
import { availableColors, firstColor } from './colors'

/** All that a scene's editor saves. Nothing of it is optional: the compiler names each place that leaves a field out. */
export type SceneBody = Required<{
  name: string
  /** The name of an icon. */
  icon: string
  color: string
  device_states: DeviceAttributeEffect[]
}>

/** States that several devices take at one tap. */
export interface Scene extends SceneBody {
  id: number
  device_states: SceneDeviceState[]
}

type SceneDeviceState = DeviceAttributeEffect & { device_name: string; device_type: string }

interface InUnit {
  unitId: number | undefined
}
interface OneScene extends InUnit {
  sceneId: number | undefined
}

export interface ScenePlay {
  tappedAt: number
  attributes?: DeviceAttributeUpdate[]
}

const pathOfAll = ({ unitId }: InUnit) => apiPath`/v2/units/${unitId}/scenes`
const pathOf = ({ unitId, sceneId }: OneScene) => apiPath`/v2/units/${unitId}/scenes/${sceneId}`

const getPage = (unit: InUnit) => api.get<PaginatedResponse<Scene>>(pathOfAll(unit))

async function getScenesByUnit(unit: InUnit) {
  return readablePage('scenes', await getPage(unit), 1, isReadable, withReadableStates)
}

/** The unit's scenes as the platform sends them, unreadable ones included. */
async function getSentScenes(unit: InUnit): Promise<readonly SentRecord[]> {
  return (await getPage(unit)).records
}

const isReadable = ({ id, device_states }: Partial<Scene>) => typeof id === 'number' && Array.isArray(device_states)

const withReadableStates = (scene: Scene): Scene => {
  // Also with its id as a text: a state that is left out here is lost with the next save of the scene.
  const isOfDevice = ({ device_id }: SceneDeviceState) => hasNumericId({ id: device_id })
  // Without a colour the scene's white texts would stand on a white page.
  const color = isValidHex(scene.color) ? scene.color : firstColor
  const read = (state: SceneDeviceState) => ({
    ...withTexts(state, ['target_state']),
    device_id: Number(state.device_id),
  })
  const device_states = readableRecords('scene states', scene.device_states, isOfDevice, read)
  const body = { name: toText(scene.name) ?? '', icon: scene.icon, color, device_states } satisfies SceneBody
  return { ...scene, ...body }
}

async function getSceneByUnitAndSceneId({ unitId, sceneId }: OneScene, options?: ReadOptions) {
  const scene = await api.get<Scene>(apiPath`/v1/units/${unitId}/scenes/${sceneId}`, options)
  return withReadableStates(readableRecord('scenes', scene, isReadable))
}

async function getSceneByHubAndSceneId({ hubId, sceneId }: { hubId: number | undefined; sceneId: number | undefined }) {
  const { data } = await api.get<{ data: Scene }>(apiPath`/v1/hubs/${hubId}/scenes/${sceneId}`)
  return withReadableStates(readableRecord('scenes', data, isReadable))
}

async function createScene(unit: InUnit, scene: SceneBody) {
  return withReadableStates(await api.create(pathOfAll(unit), scene, answerWith<Scene>(isReadable)))
}

async function updateScene(scene: OneScene, body: SceneBody) {
  const change = { ...body, id: scene.sceneId }
  return withReadableStates(await api.patch(pathOf(scene), change, answerWith<Scene>(isReadable)))
}

async function deleteScene(scene: OneScene) {
  return api.delete(pathOf(scene), anyAnswer)
}

/**
 * Plays the scene, unless `tappedAt` is long ago by the time the request could be sent. `attributes` are what the scene is
 * known to set: somebody else may just have made it open a door, too.
 */
async function executeScene({ tappedAt, attributes, ...scene }: OneScene & ScenePlay) {
  const options = { ...getSending(tappedAt, attributes), ...whileAtTheDoor(tappedAt) }
  return api.post(`${pathOf(scene)}/execute`, undefined, anyAnswer, options)
}

export const scenesApi = {
  getScenesByUnit,
  getSentScenes,
  getSceneByUnitAndSceneId,
  getSceneByHubAndSceneId,
  createScene,
  updateScene,
  deleteScene,
  executeScene,
  availableColors,
  objectToDeviceAttributes,
}
