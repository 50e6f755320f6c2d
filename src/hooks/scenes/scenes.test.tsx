import { act, renderHook, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { objectToDeviceAttributes, scenesApi } from '../../utils/scenes'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import {
  useCreateSceneMutation,
  useDeleteSceneMutation,
  useExecuteSceneMutation,
  useGetSceneByID,
  usePatchSceneMutation,
} from '.'

const unitId = units.everything
const hubId = 5204

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  await enterHome(residents.ana, unitId)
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
  await act(() => result.current.patch.mutateAsync({ ...body, id: scene.id, name: 'Late reading' }))
  await waitFor(() => expect(result.current.shown?.name).toBe('Late reading'))

  const byHub = await scenesApi.getSceneByHubAndSceneId({ hubId, sceneId: scene.id })
  expect(byHub).toEqual(await scenesApi.getSceneByUnitAndSceneId({ unitId, sceneId: scene.id }))

  await act(() => result.current.execute.mutateAsync())
  await act(() => result.current.remove.mutateAsync())
  await waitFor(() => expect(result.current.shown).toBeUndefined())
})
