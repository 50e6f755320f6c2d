import { act, render, renderHook, screen } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { useState } from 'react'
import { Platform, Text } from 'react-native'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { keepErrand } from '../errands'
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

test('what still waited for a resident who signs out is forgotten', async () => {
  const store = getDefaultStore()
  store.set(AuthAtom, 'AUTHENTICATED')
  const show = jest.fn()
  keepErrand({ name: 'link', show }).open('home')
  const { result } = renderHook(useLogout, { wrapper: TestProviders })
  await act(() => result.current.mutateAsync())
  expect(store.get(AuthAtom)).toBe('UNAUTHENTICATING')
  expect(show.mock.calls).toEqual([['home'], [null]])
})
