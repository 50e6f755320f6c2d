import type { PaginatedResponse } from '@habitra/hooks'
import { objectToDeviceAttributes, type DeviceAttributeEffect } from '../deviceEffects'
import { apiPath, authenticated } from '../http'
import { readableRecords } from '../readableRecords'
import { availableColors } from './colors'

type SceneDeviceState = DeviceAttributeEffect & { device_name: string; device_type: string }

/** States that several devices take at one tap. */
export interface Scene {
  id: number
  name: string
  /** The name of an icon. */
  icon: string
  color: string
  device_states: SceneDeviceState[]
}

export interface SceneBody extends Pick<Scene, 'name' | 'icon' | 'color'> {
  /** Of a scene that is changed. */
  id?: number
  device_states: DeviceAttributeEffect[]
}

interface InUnit {
  unitId: number | undefined
}
interface OneScene extends InUnit {
  sceneId: number | undefined
}

const pathOfAll = ({ unitId }: InUnit) => apiPath`/v2/units/${unitId}/scenes`
const pathOf = ({ unitId, sceneId }: OneScene) => apiPath`/v2/units/${unitId}/scenes/${sceneId}`

async function getScenesByUnit(unit: InUnit) {
  const path = pathOfAll(unit)
  const api = await authenticated()
  const reply = await api.get<PaginatedResponse<Scene>>(path)
  const records = readableRecords('scenes', reply.data.records, isReadable)
  return { ...reply, data: { ...reply.data, records } }
}

const isReadable = ({ id, device_states }: Scene) => typeof id === 'number' && Array.isArray(device_states)

async function getSceneByUnitAndSceneId({ unitId, sceneId }: OneScene) {
  const path = apiPath`/v1/units/${unitId}/scenes/${sceneId}`
  const api = await authenticated()
  return api.get<Scene>(path)
}

async function getSceneByHubAndSceneId({ hubId, sceneId }: { hubId: number | undefined; sceneId: number | undefined }) {
  const path = apiPath`/v1/hubs/${hubId}/scenes/${sceneId}`
  const api = await authenticated()
  const reply = await api.get<{ data: Scene }>(path)
  return { ...reply, data: reply.data.data }
}

async function createScene(unit: InUnit, scene: SceneBody) {
  const path = pathOfAll(unit)
  const api = await authenticated()
  return api.post<Scene>(path, scene)
}

async function updateScene(scene: OneScene, body: SceneBody) {
  const path = pathOf(scene)
  const api = await authenticated()
  return api.patch<Scene>(path, body)
}

async function deleteScene(scene: OneScene) {
  const path = pathOf(scene)
  const api = await authenticated()
  return api.delete<unknown>(path)
}

/** Plays the scene. */
async function executeScene(scene: OneScene) {
  const path = `${pathOf(scene)}/execute`
  const api = await authenticated()
  return api.post<unknown>(path)
}

export const scenesApi = {
  getScenesByUnit,
  getSceneByUnitAndSceneId,
  getSceneByHubAndSceneId,
  createScene,
  updateScene,
  deleteScene,
  executeScene,
  availableColors,
  objectToDeviceAttributes,
}
