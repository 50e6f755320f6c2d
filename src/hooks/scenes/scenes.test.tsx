import { act, renderHook, waitFor } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { objectToDeviceAttributes, scenesApi, type Scene } from '../../utils/scenes'
import { enterHome, hurry } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import {
  useCreateSceneMutation,
  useDeleteSceneMutation,
  useExecuteSceneMutation,
  useGetSceneByID,
  usePatchSceneMutation,
  useScenesByUnitQuery,
} from '.'

const unitId = units.everything
const hubId = 5204

let platform: Platform

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  platform = await enterHome(residents.ana, unitId)
})

test('a scene is made, changed, played and removed, and the list follows', async () => {
  const device_states = objectToDeviceAttributes(2004, { level: 50 })
  const body = { name: 'Reading', icon: 'lamp', color: '#1479BC', device_states }
  const { result: created } = renderHook(() => useCreateSceneMutation(unitId), { wrapper: TestProviders })
  const scene = await act(() => created.current.mutateAsync(body))

  const { result } = renderHook(
    () => ({
      shown: useGetSceneByID(scene.id),
      patch: usePatchSceneMutation(unitId, scene.id),
      execute: useExecuteSceneMutation(unitId, scene.id),
      remove: useDeleteSceneMutation(unitId, scene.id),
    }),
    { wrapper: TestProviders },
  )
  await waitFor(() =>
    expect(result.current.shown?.device_states).toMatchObject([{ device_id: 2004, target_state: '50' }]),
  )
  await act(() => result.current.patch.mutateAsync({ before: [body], after: { ...body, name: 'Late reading' } }))
  await waitFor(() => expect(result.current.shown?.name).toBe('Late reading'))

  const byHub = await scenesApi.getSceneByHubAndSceneId({ hubId, sceneId: scene.id })
  expect(byHub).toEqual(await scenesApi.getSceneByUnitAndSceneId({ unitId, sceneId: scene.id }))

  await act(() => result.current.execute.mutateAsync({ tappedAt: Date.now() }))
  await act(() => result.current.remove.mutateAsync())
  await waitFor(() => expect(result.current.shown).toBeUndefined())
})

test('a scene that somebody else has deleted leaves the list once it could not be played', async () => {
  const home = platform.world.units.find(({ id }) => id === unitId)
  const sceneId = home?.scenes[0]?.id
  const { result } = renderHook(
    () => ({ shown: useGetSceneByID(sceneId), execute: useExecuteSceneMutation(unitId, sceneId) }),
    { wrapper: TestProviders },
  )
  await waitFor(() => expect(result.current.shown).toBeDefined())
  home?.scenes.shift()
  await act(() => result.current.execute.mutateAsync({ tappedAt: Date.now() }).catch(() => undefined))
  await waitFor(() => expect(result.current.shown).toBeUndefined())
})

test('a scene that hangs on its way is given up soon: it may open a door', async () => {
  const [scene] = (await scenesApi.getScenesByUnit({ unitId })).records
  const EXECUTE = 'POST */execute'
  const before = platform.received({ on: EXECUTE }).length
  platform.addFault({ on: EXECUTE, delay: 60_000, times: 1 })
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] })
  const onFailure = jest.fn()
  void scenesApi.executeScene({ unitId, sceneId: scene?.id, tappedAt: Date.now() }).catch(onFailure)
  while (platform.received({ on: EXECUTE }).length === before) await new Promise(setImmediate)
  await jest.advanceTimersByTimeAsync(15_000)
  jest.useRealTimers()
  expect(onFailure).toHaveBeenCalled()
})

test('a scene that had to wait for long opens no door any more', async () => {
  const [scene] = (await scenesApi.getScenesByUnit({ unitId })).records
  const EXECUTE = 'POST */execute'
  const before = platform.received({ on: EXECUTE }).length
  const play = scenesApi.executeScene({ unitId, sceneId: scene?.id, tappedAt: Date.now() - 16_000 })
  await expect(play).rejects.toThrow('Network Error')
  expect(platform.received({ on: EXECUTE })).toHaveLength(before)
})

test('a scene without a colour gets one: its texts are white', async () => {
  platform.addFault({ on: 'GET */scenes', change: { 'records.0.color': null }, times: 1 })
  const { records } = await scenesApi.getScenesByUnit({ unitId })
  expect(records[0]?.color).toMatch(/^#[\dA-F]{6}$/)
})

test('a scene can be used without a state or a name that cannot be read, and with numbers and texts swapped', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const { records: before } = await scenesApi.getScenesByUnit({ unitId })
  const states = before[0]?.device_states.slice(1)
  const change = {
    'records.0.name': {},
    'records.0.device_states.0': null,
    'records.0.device_states.1.target_state': 0,
    'records.0.device_states.1.device_id': String(states?.[0]?.device_id),
  }
  platform.addFault({ on: 'GET */scenes', change, times: 1 })
  const { records } = await scenesApi.getScenesByUnit({ unitId })
  expect(records[0]).toMatchObject({ name: '', device_states: states })
})

test('what a save answers is read like the list, in which it stands at once', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  platform.addFault({ on: 'POST */scenes', change: { 'device_states.0': null }, times: 1 })
  const device_states = objectToDeviceAttributes(2004, { level: 50 })
  const body = { name: 'Evening', icon: 'lamp', color: '#1479BC', device_states }
  expect(await scenesApi.createScene({ unitId }, body)).toMatchObject({ name: 'Evening', device_states: [] })
})

test('a scene counts as made, changed and deleted although the reply got lost', async () => {
  const { result } = renderHook(
    () => {
      const [stored] = useScenesByUnitQuery({ page: 1 }).data?.records ?? []
      return {
        stored,
        create: useCreateSceneMutation(unitId),
        patch: usePatchSceneMutation(unitId, stored?.id),
        remove: useDeleteSceneMutation(unitId, stored?.id),
      }
    },
    { wrapper: TestProviders },
  )
  await waitFor(() => expect(result.current.stored).toBeTruthy())
  const { id, ...twin } = result.current.stored as Scene
  const body = { ...twin, device_states: objectToDeviceAttributes(2004, { level: 50 }) }

  platform.addFault({ on: 'POST */scenes', status: 500, times: 1 })
  await act(() => expect(result.current.create.mutateAsync(body)).rejects.toThrow())
  platform.addFault({ on: 'POST */scenes', cutOff: true, times: 1 })
  const made = await act(() => result.current.create.mutateAsync(body))
  expect(made.id).not.toBe(id)

  platform.addFault({ on: 'PATCH */scenes/*', noReply: true, times: 1 })
  hurry()
  const edit = { before: [twin], after: body }
  await act(() => expect(result.current.patch.mutateAsync(edit)).rejects.toThrow())
  platform.addFault({ on: 'PATCH */scenes/*', cutOff: true, times: 1 })
  await act(() => result.current.patch.mutateAsync(edit))

  platform.addFault({ on: 'DELETE */scenes/*', status: 500, times: 1 })
  await act(() => expect(result.current.remove.mutateAsync()).rejects.toThrow())
  platform.addFault({ on: 'DELETE */scenes/*', cutOff: true, times: 1 })
  await act(() => result.current.remove.mutateAsync())
  await waitFor(() => expect(result.current.stored?.id).not.toBe(id))
})

test('a scene whose deletion never arrived has not gone when it cannot be read then', async () => {
  const [scene] = (await scenesApi.getScenesByUnit({ unitId })).records
  platform.addFault({ on: 'DELETE */scenes/*', status: 500 })
  platform.addFault({ on: 'GET */scenes', change: { 'records.0.device_states': 'odd' } })
  const { result } = renderHook(() => useDeleteSceneMutation(unitId, scene?.id), { wrapper: TestProviders })
  await act(() => expect(result.current.mutateAsync()).rejects.toThrow())
})

test('a save makes a scene anew that somebody else has deleted meanwhile', async () => {
  const { result } = renderHook(
    () => {
      const [stored] = useScenesByUnitQuery({ page: 1 }).data?.records ?? []
      return { stored, patch: usePatchSceneMutation(unitId, stored?.id) }
    },
    { wrapper: TestProviders },
  )
  await waitFor(() => expect(result.current.stored).toBeTruthy())
  const { id: stored, ...scene } = result.current.stored as Scene
  const home = platform.world.units.find(({ id }) => id === unitId)
  Object.assign(home ?? {}, { scenes: [] })
  const device_states = objectToDeviceAttributes(2004, { level: 50 })
  const edit = { before: [scene], after: { ...scene, device_states } }
  const { id } = await act(() => result.current.patch.mutateAsync(edit))
  expect(id).not.toBe(stored)
  expect(home?.scenes).toMatchObject([{ id, name: scene.name, device_states }])
})
