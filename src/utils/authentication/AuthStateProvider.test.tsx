import { act, render, screen } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { useState } from 'react'
import { Text } from 'react-native'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { AuthStateProvider } from './AuthStateProvider'

let drawn = 0

function Screens({ name }: { name: string }) {
  const [number] = useState(() => ++drawn)
  return <Text>{`${name} ${number}`}</Text>
}

test('a change of the sign-in state takes the screens and what they held with it', () => {
  const signIn = (state: 'AUTHENTICATED' | 'UNAUTHENTICATED') => act(() => getDefaultStore().set(AuthAtom, state))
  signIn('UNAUTHENTICATED')
  render(<AuthStateProvider Component={Screens} props={{ name: 'App' }} />)
  screen.getByText('App 1')
  signIn('AUTHENTICATED')
  screen.getByText('App 2')
})
