import { getDefaultStore } from 'jotai'
import { useEffect } from 'react'
import { socketInitAtom } from '../../app/store/atoms/socket'
import { useIsOnline } from '../connectivity'
import { useAppState } from '../startUp'
import { useUnitId } from '../units'
import { emitter } from './emitter'
import './service'

/** Keeps a socket open while the app is in view, online and has a unit. */
export function useSocketInit() {
  const appState = useAppState()
  const isOnline = useIsOnline()
  const currentId = useUnitId()
  const unitId = appState === 'background' || !isOnline ? undefined : currentId

  useEffect(() => {
    if (!unitId) return destroy()
    const { get, set } = getDefaultStore()
    emitter.emit(get(socketInitAtom) ? 'changeUnit' : 'init', { unitId })
    set(socketInitAtom, true)
  }, [unitId])

  useEffect(() => destroy, [])
}

function destroy() {
  emitter.emit('destroy')
  getDefaultStore().set(socketInitAtom, false)
}
