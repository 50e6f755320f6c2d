import type { DeviceRecord } from '@habitra/device-kit'
import type { PaginatedResponse } from '@habitra/hooks'
import { useMutation, useQuery, useQueryClient, type QueryClient, type UseQueryOptions } from '@tanstack/react-query'
import type { DeviceAttributeEffect } from '../../utils/deviceEffects'
import { getDevices, getUnitDevicesQueryKey } from '../../utils/devices'
import { holdsRecord, mergeEntries, mergeRecord, readForSave, type Edit } from '../../utils/edits'
import { urgentAtFirst } from '../../utils/queryClient'
import { isSent } from '../../utils/readableRecords'
import { scenesApi, type Scene, type SceneBody, type ScenePlay } from '../../utils/scenes'
import { changeOrCreateSurely, deleteSurely } from '../../utils/sureWrites'
import { useUnitId } from '../../utils/units'
import { useGone } from '../useGone'
import { useSureCreation } from '../useSureCreation'

type Id = number | undefined
type ScenePage = PaginatedResponse<Scene>

/** Begins the key of every unit's scenes. */
export const scenesByUnitQueryKey = ['unitScenes'] as const
export const getScenesByUnitQueryKey = (unitId: Id, params: { page: number }) =>
  [...scenesByUnitQueryKey, unitId, params] as const

/** The current unit's scenes. The platform sends all of them as page 1. */
export function useScenesByUnitQuery<Data = ScenePage>(
  params: { page: number },
  options?: Pick<UseQueryOptions<ScenePage, Error, Data>, 'select'>,
) {
  const unitId = useUnitId()
  return useQuery({
    ...options,
    queryKey: getScenesByUnitQueryKey(unitId, params),
    queryFn: () => scenesApi.getScenesByUnit({ unitId }),
    enabled: Boolean(unitId),
    ...urgentAtFirst,
  })
}

/** One scene of the current unit, undefined while there is none. Draws again only when that scene changes. */
export const useGetSceneByID = (id: Id) =>
  useScenesByUnitQuery({ page: 1 }, { select: ({ records }) => records.filter((scene) => scene.id === id) }).data?.[0]

/** Which of the chosen scenes the current unit no longer has. */
export function useGoneScenes(ids: readonly number[]) {
  const unitId = useUnitId()
  const { data: page, refetch } = useScenesByUnitQuery({ page: 1 })
  return useGone(ids, {
    queryKey: getScenesByUnitQueryKey(unitId, { page: 1 }),
    records: page?.records,
    refetch,
    readSent: () => scenesApi.getSentScenes({ unitId }),
  })
}

const readScenes = async (unitId: Id) => (await scenesApi.getScenesByUnit({ unitId })).records

/** After a failure, too, the scenes are read again: perhaps only the reply got lost. */
function useInvalidateScenes() {
  const client = useQueryClient()
  return () => void client.invalidateQueries({ queryKey: scenesByUnitQueryKey })
}

/** Lists a change at once: whoever opens a scene before the list is read again would edit its old state. */
function useChangeListed(unitId: Id, sceneId: Id) {
  const client = useQueryClient()
  return (changed: Scene[]) =>
    client.setQueryData<ScenePage>(
      getScenesByUnitQueryKey(unitId, { page: 1 }),
      (page) => page && { ...page, records: page.records.flatMap((scene) => (scene.id === sceneId ? changed : scene)) },
    )
}

function useSceneWrites(unitId: Id) {
  const client = useQueryClient()
  const creationOf = (scene: SceneBody) => ({
    create: () => scenesApi.createScene({ unitId }, scene),
    name: scene.name,
    known: client.getQueryData<ScenePage>(getScenesByUnitQueryKey(unitId, { page: 1 }))?.records,
    readAll: () => readScenes(unitId),
  })
  const changeScene = (sceneId: Id, scene: SceneBody) =>
    changeOrCreateSurely({
      ...creationOf(scene),
      change: () => scenesApi.updateScene({ unitId, sceneId }, scene),
      id: sceneId,
      isChanged: (stored) => holdsRecord<SceneBody>(stored, scene),
    })
  return { creationOf, changeScene }
}

export function useCreateSceneMutation(unitId: Id) {
  const { creationOf, changeScene } = useSceneWrites(unitId)
  const createSurely = useSureCreation<Scene>()
  return useMutation({
    mutationFn: (scene: SceneBody) =>
      createSurely({ ...creationOf(scene), update: (sceneId) => changeScene(sceneId, scene) }),
    onSettled: useInvalidateScenes(),
  })
}

/** The saves of a scene run one after the other: the last one holds. */
const scopeOf = (sceneId: Id) => ({ id: `scene-${sceneId}` })

export function usePatchSceneMutation(unitId: Id, sceneId: Id) {
  const client = useQueryClient()
  const { changeScene } = useSceneWrites(unitId)
  const changeListed = useChangeListed(unitId, sceneId)
  return useMutation({
    scope: scopeOf(sceneId),
    mutationFn: async (edit: Edit<SceneBody>) => {
      const stored = await readForSave((options) => scenesApi.getSceneByUnitAndSceneId({ unitId, sceneId }, options))
      const scene = stored ? mergeScene(edit, stored) : edit.after
      const device_states = await withoutGone(client, unitId, scene.device_states)
      return changeScene(sceneId, { ...scene, device_states })
    },
    onSuccess: (scene) => changeListed([scene]),
    onSettled: useInvalidateScenes(),
  })
}

/** The platform refuses devices that have left the home. A device that the app doesn't list may just be unreadable. */
async function withoutGone(client: QueryClient, unitId: Id, states: DeviceAttributeEffect[]) {
  const listed = client.getQueryData<DeviceRecord[]>(getUnitDevicesQueryKey(unitId))
  if (!unitId || states.every(({ device_id }) => listed?.some(({ id }) => id === device_id))) return states
  const { records } = await getDevices(unitId)
  return states.filter(({ device_id }) => isSent(records, device_id))
}

/** A scene sets at least one device: where two residents have removed the last ones, the devices are as chosen here. */
function mergeScene(edit: Edit<SceneBody>, stored: Scene) {
  const device_states = stored.device_states.map(({ device_id, attribute, target_state }) => ({
    device_id,
    attribute,
    target_state,
  }))
  const merged = mergeRecord(edit, { ...stored, device_states }, { device_states: mergeStates })
  return merged.device_states.length > 0 ? merged : { ...merged, device_states: edit.after.device_states }
}

/** All that becomes of one device is one choice. */
const mergeStates = mergeEntries(({ device_id }: DeviceAttributeEffect) => device_id)

export function useDeleteSceneMutation(unitId: Id, sceneId: Id) {
  const changeListed = useChangeListed(unitId, sceneId)
  return useMutation({
    scope: scopeOf(sceneId),
    mutationFn: () =>
      deleteSurely({
        remove: () => scenesApi.deleteScene({ unitId, sceneId }),
        id: sceneId,
        readSent: () => scenesApi.getSentScenes({ unitId }),
      }),
    onSuccess: () => changeListed([]),
    onSettled: useInvalidateScenes(),
  })
}

/** Plays the scene. Its devices tell what becomes of them. */
export const useExecuteSceneMutation = (unitId: Id, sceneId: Id) =>
  useMutation({
    mutationFn: (play: ScenePlay) => scenesApi.executeScene({ unitId, sceneId, ...play }),
    // Somebody else may have deleted the scene.
    onError: useInvalidateScenes(),
  })
