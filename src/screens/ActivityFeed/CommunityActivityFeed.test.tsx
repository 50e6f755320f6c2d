import { NavigationContainer } from '@react-navigation/native'
import { render, screen } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { createStackNavigator, type ActivityTabRoutes } from '../../components/navigation'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { CommunityActivityFeed } from './CommunityActivityFeed'

const { Navigator, Screen } = createStackNavigator<ActivityTabRoutes>()

test('what is there shows while a source is awaited, and the foot stops promising more once that has failed', async () => {
  const platform = await enterHome(residents.ana, units.everything)
  platform.addFault({ on: 'GET /v2/units/*/service-requests/activity', times: 1, delay: 2000, status: 429 })
  render(
    <NavigationContainer>
      <TestProviders>
        <Navigator>
          <Screen name="CommunityActivityFeed" component={CommunityActivityFeed} />
        </Navigator>
      </TestProviders>
    </NavigationContainer>,
  )
  expect(await screen.findByText(/Window cleaning/)).toBeTruthy()
  expect(screen.getByText('Fetching more results...')).toBeTruthy()
  expect(await screen.findByText('End of results')).toBeTruthy()
})
