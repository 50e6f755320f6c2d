import { act, render, renderHook, screen } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { useState } from 'react'
import { Platform, Text } from 'react-native'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { notificationAtom } from '../../app/store/atoms/notification'
import { TestProviders } from '../testProviders'
import { AuthStateProvider } from './AuthStateProvider'
import { useLogout } from './hooks'

let drawn = 0

function Screens({ name }: { name: string }) {
  const [number] = useState(() => ++drawn)
  return <Text>{`${name} ${number}`}</Text>
}

const signIn = (state: 'AUTHENTICATED' | 'UNAUTHENTICATED') => act(() => getDefaultStore().set(AuthAtom, state))

test('a change of the sign-in state takes the screens and what they held with it', () => {
  signIn('UNAUTHENTICATED')
  render(<AuthStateProvider Component={Screens} props={{ name: 'App' }} />)
  screen.getByText('App 1')
  signIn('AUTHENTICATED')
  screen.getByText('App 2')
})

test('on an iPhone the screens go once they have closed what lies above them', () => {
  jest.useFakeTimers()
  const system = jest.replaceProperty(Platform, 'OS', 'ios')
  signIn('AUTHENTICATED')
  render(<AuthStateProvider Component={Screens} props={{ name: 'Home' }} />)
  const home = `Home ${drawn}`
  signIn('UNAUTHENTICATED')
  act(() => jest.advanceTimersByTime(700))
  screen.getByText(home)
  act(() => jest.advanceTimersByTime(100))
  expect(screen.queryByText(home)).toBeNull()
  system.restore()
  jest.useRealTimers()
})

test('a notification does not wait for the next resident', async () => {
  const store = getDefaultStore()
  store.set(AuthAtom, 'AUTHENTICATED')
  store.set(notificationAtom, { unit_id: 204, resident_notification_id: 1 })
  const { result } = renderHook(useLogout, { wrapper: TestProviders })
  await act(() => result.current.mutateAsync())
  expect([store.get(AuthAtom), store.get(notificationAtom)]).toEqual(['UNAUTHENTICATING', null])
})
