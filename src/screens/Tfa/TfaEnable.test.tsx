import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { tfaSecretAtom } from '../../app/store/atoms/twoFactor'
import { createStackNavigator } from '../../components/navigation'
import { TestProviders } from '../../utils/testProviders'
import { TfaEnable } from './TfaEnable'

const { Navigator, Screen } = createStackNavigator()

test('a secret that does not come is told, and shows when it does', () => {
  jest.useFakeTimers()
  render(
    <NavigationContainer>
      <Navigator>
        <Screen name="Tfa" component={TfaEnable} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
  const waitLong = () => act(() => jest.advanceTimersByTime(15_000))
  const tryAgain = () => screen.queryByRole('button', { name: 'Try again' })
  expect(tryAgain()).toBeNull()
  waitLong()
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }))
  expect(tryAgain()).toBeNull()
  waitLong()
  expect(tryAgain()).toBeTruthy()
  act(() => getDefaultStore().set(tfaSecretAtom, 'JBSWY3DPEHPK3PXP'))
  expect(screen.getByText('JBSW Y3DP EHPK 3PXP')).toBeTruthy()
  expect(tryAgain()).toBeNull()
})
