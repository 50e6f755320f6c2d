import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { appState } from '../../bridges/appState'
import type { PermissionStatus } from '../../bridges/permissions'
import { accessPassPermissions } from './accessPassPermissions'

type State = 'checking' | 'missing' | 'granted'

/** Looks each time that the screen comes up, also from the phone's settings, which may have changed. */
export function usePassPermissions() {
  const [state, setState] = useState<State>('checking')
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    const receive = (status?: PermissionStatus) => setState((before) => getNext(before, status))
    const look = () => void accessPassPermissions('check').then(receive, () => receive())
    look()
    return appState.onChange((status) => status === 'active' && look())
  }, [isFocused])
  useEffect(() => {
    const grant = () => setState('granted')
    cards.add(grant)
    return () => void cards.delete(grant)
  }, [])
  return { state, onGranted }
}

/** What the resident grants at one card counts for all that are shown. */
const cards = new Set<() => void>()
const onGranted = () => cards.forEach((grant) => grant())

/** What was granted once stays so: a phone ends the app when a permission is taken away. */
const getNext = (before: State, status?: PermissionStatus) =>
  before === 'granted' || status === 'granted' ? 'granted' : 'missing'
