import { NavigationContainer } from '@react-navigation/native'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { useRef, type PropsWithChildren } from 'react'
import { residents, units } from '../../../local-platform'
import { SceneContextProvider, useScene } from '../../components/Scenes'
import { scenesApi } from '../../utils/scenes'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useSceneRequests } from './useSceneRequests'

const unitId = units.everything
const SAVE = 'PATCH */scenes/*'

const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <TestProviders>
      <SceneContextProvider>{children}</SceneContextProvider>
    </TestProviders>
  </NavigationContainer>
)

test('of two quick saves the later one holds, though the first is held up on its way and its editor was left', async () => {
  const platform = await enterHome(residents.ana, unitId)
  const [scene] = (await scenesApi.getScenesByUnit({ unitId })).records
  if (!scene) throw new Error('There is no scene')
  const rename = async (name: string) => {
    const { result } = renderHook(() => ({ ...useScene(), ...useSceneRequests(useRef(null)) }), { wrapper })
    await settled()
    act(() => result.current.setSceneFromApi(scene, unitId))
    act(() => result.current.setName(name))
    return result.current
  }
  const [first, second] = [await rename('First'), await rename('Second')]
  platform.addFault({ on: SAVE, delay: 200, times: 1 })
  const saved = first.save()
  await waitFor(() => expect(platform.received({ on: SAVE })).toHaveLength(1))
  act(() => first.resetScene())
  await act(() => Promise.all([saved, second.save()]))
  expect((await scenesApi.getSceneByUnitAndSceneId({ unitId, sceneId: scene.id })).name).toBe('Second')
})
