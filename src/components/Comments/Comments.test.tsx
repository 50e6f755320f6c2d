import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { TestProviders } from '../../utils/testProviders'
import { Comments } from '.'

const { Navigator, Screen } = createNativeStackNavigator()
const list = {
  data: [],
  isLoading: false,
  error: null,
  hasNextPage: false,
  totalRecords: 0,
  onEndReached: jest.fn(),
  onRefresh: jest.fn(),
}

test('a half-written comment can still be read once none can be added', () => {
  const show = (send?: () => Promise<void>) => (
    <NavigationContainer>
      <Navigator>
        <Screen name="Request">{() => <Comments list={list} send={send} closedText="Closed" />}</Screen>
      </Navigator>
    </NavigationContainer>
  )
  render(show(), { wrapper: TestProviders })
  expect(screen.queryByText('Closed')).toBeNull()
  screen.rerender(show(async () => {}))
  fireEvent.changeText(screen.getByLabelText(/Add Comment/), 'The key is')
  screen.rerender(show())
  expect(screen.queryByLabelText(/Add Comment/)).toBeNull()
  expect(screen.getByText('Closed')).toBeTruthy()
  expect(screen.getByText('The key is')).toBeTruthy()
})
