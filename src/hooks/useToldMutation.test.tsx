import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { TestProviders } from '../utils/testProviders'
import { useToldMutation } from './useToldMutation'

function Page({ send }: { send: () => Promise<unknown> }) {
  const { mutate } = useToldMutation({ subject: 'request', mutationFn: send, failed: 'Error creating it' })
  return <Text onPress={() => mutate()}>Send</Text>
}

test('the next try withdraws the error of the last one as it begins, also from a page that is opened anew', async () => {
  const fail = () => Promise.reject(new Error())
  const { rerender } = render(<Page key="first" send={fail} />, { wrapper: TestProviders })
  fireEvent.press(screen.getByText('Send'))
  await screen.findByText('Error creating it')

  rerender(<Page key="second" send={() => new Promise(() => undefined)} />)
  expect(screen.getByText('Error creating it')).toBeTruthy()
  fireEvent.press(screen.getByText('Send'))
  await waitFor(() => expect(screen.queryByText('Error creating it')).toBeNull())
})
