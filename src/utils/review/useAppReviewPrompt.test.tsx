import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, renderHook, waitFor } from '@testing-library/react-native'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { review } from '../../bridges/review/fake'
import { useAppReviewPrompt, useTrackFeatureUsage } from '.'

const { Navigator, Screen } = createNativeStackNavigator()

function Home() {
  useAppReviewPrompt()
  return null
}

/** Long enough for all that the home screen does by itself. */
async function visitHome() {
  const { unmount } = render(
    <NavigationContainer>
      <Navigator>
        <Screen name="Home" component={Home} />
      </Navigator>
    </NavigationContainer>,
  )
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
  unmount()
}
const getStored = () => JSON.parse(keyValueStore.state.entries.get('appReviewPromptState') ?? '{}')

test('a resident with an opinion is asked once, a failed request is repeated', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  await visitHome()
  expect(review.state.requests).toBe(0)

  const { result } = renderHook(useTrackFeatureUsage)
  act(() => result.current[1]('residentCodes'))
  await waitFor(() => expect(getStored().featureUsage.residentCodes).toHaveLength(1))

  review.state.request = () => Promise.reject(new Error('No store'))
  await visitHome()
  expect(warn).toHaveBeenCalledWith('Failed to request in-app review', expect.any(Error))
  expect(getStored().lastPromptAt).toBeNull()

  review.state.request = async () => undefined
  await visitHome()
  expect(getStored().lastPromptAt).toBeGreaterThan(0)
  await visitHome()
  expect(review.state.requests).toBe(2)
})
