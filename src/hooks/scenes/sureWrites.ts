import { isRefused, statusOf } from '../../utils/http'
import { scenesApi, type Scene, type SceneBody } from '../../utils/scenes'

type Id = number | undefined

/*
 * When a reply gets lost, the platform may have done what it was asked. Its list then tells, so that nobody hears of a
 * failure and makes a second scene like the first.
 */

/** `known` are the scenes from before, without which the new one can't be told from another of its name. */
export async function createScene(unitId: Id, body: SceneBody, known: readonly Scene[] | undefined) {
  try {
    return await scenesApi.createScene({ unitId }, body)
  } catch (error) {
    const records = known && (await readAfter(error, unitId))
    const made = records?.find(({ id, name }) => name === body.name && !known?.some((scene) => scene.id === id))
    if (made) return made
    throw error
  }
}

export async function deleteScene(unitId: Id, sceneId: Id) {
  try {
    await scenesApi.deleteScene({ unitId, sceneId })
  } catch (error) {
    if (statusOf(error) === 404) return
    const records = sceneId === undefined ? undefined : await readAfter(error, unitId)
    if (!records || records.some(({ id }) => id === sceneId)) throw error
  }
}

/** What the platform holds after a failure that leaves this open; nothing when it can't be asked. */
async function readAfter(error: unknown, unitId: Id) {
  if (isRefused(error)) return undefined
  return scenesApi.getScenesByUnit({ unitId }).then(
    ({ records }) => records,
    () => undefined,
  )
}
