import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { enableFreeze } from 'react-native-screens'
import { residents, units } from '../../local-platform'
import { keyValueStore } from '../bridges/keyValueStore'
import { enterHome, settled } from '../utils/testHome'
import { TestProviders } from '../utils/testProviders'
import { setCurrentUnit, useUnitId } from '../utils/units'
import { SignedInStack } from './SignedInStack'

const MockTabs = () => <Text>Tabs of {useUnitId()}</Text>
jest.mock('./TabNavigator', () => ({ TabNavigator: () => <MockTabs /> }))

// As in the app.
enableFreeze()

test('on a phone the tabs go on to another home also below forms, an alarm and calls that stay open', async () => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation()
  await enterHome(residents.ana, units.everything)
  await keyValueStore.setItem('onboarded', 'true')
  const navigation = createNavigationContainerRef()
  render(
    <TestProviders>
      <NavigationContainer ref={navigation}>
        <SignedInStack />
      </NavigationContainer>
    </TestProviders>,
  )
  const findTabs = (unitId: number) => screen.findByText(`Tabs of ${unitId}`, { includeHiddenElements: true })
  await findTabs(units.everything)
  await act(async () => navigation.navigate('MoreNavigator'))
  await act(async () => navigation.navigate('PackageDetails', { id: 7002 }))
  await act(async () => navigation.navigate('SecurityAlert'))
  await act(async () => navigation.navigate('IntercomCall', { token: 'key', roomName: 'door' }))
  await act(async () => navigation.navigate('LiveView', { deviceId: 61 }))
  await settled()
  await act(() => setCurrentUnit({ unitId: units.plain }))
  await findTabs(units.plain)
  expect(navigation.getRootState()?.routes).toHaveLength(6)
})
