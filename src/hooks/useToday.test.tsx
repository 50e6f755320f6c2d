import { act, render, screen } from '@testing-library/react-native'
import { Activity } from 'react'
import { Text } from 'react-native'
import { useToday } from './useToday'

const Day = ({ title }: { title: string }) => <Text>{`${title} ${new Date(useToday()).getDate()}`}</Text>

const Tab = ({ isOpen, title }: { isOpen: boolean; title: string }) => (
  <Activity mode={isOpen ? 'visible' : 'hidden'}>
    <Day title={title} />
  </Activity>
)

test('a page that was drawn ahead and is opened on the next day knows at once which one it is', async () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 9, 20) })
  render(<Tab isOpen={false} title="Feed" />)
  await act(async () => screen.rerender(<Tab isOpen={false} title="Activity" />))
  jest.setSystemTime(new Date(2026, 0, 10, 8))
  await act(async () => screen.rerender(<Tab isOpen title="Activity" />))
  expect(screen.getByText('Activity 10')).toBeTruthy()
})
