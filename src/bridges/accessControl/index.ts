import { answer, listen, record } from '../standIn'
import type { AccessControl } from './types'

/** Milliseconds after which a lock has answered, or is given up. */
const ANSWER = 1000

/** What ends the listening. */
const bluetooth: (() => void)[] = []
const waveLynx: (() => void)[] = []
const end = (all: (() => void)[]) => all.splice(0).forEach((stop) => stop())

/** From a browser no door opens. */
export const accessControl: AccessControl = {
  listenForBleStatusChanges: (listener) => void bluetooth.push(listen('bluetooth', listener)),
  removeBleStatusListeners: () => {
    record('accessControl.removeBleStatusListeners')
    end(bluetooth)
  },
  checkBleStatus: async () => answer('bluetooth') ?? false,
  requestBleEnabled: () => record('accessControl.requestBleEnabled'),

  open: async () => {
    record('accessControl.open')
    await new Promise((resolve) => setTimeout(resolve, ANSWER))
    const result = answer('saltoLock') ?? 'Timeout'
    if (result !== 'opens') throw new Error(result)
  },
  enableApplePay: () => record('accessControl.enableApplePay'),
  disableApplePay: () => record('accessControl.disableApplePay'),

  registerRefreshWithCredential: ({ onInProgress, onComplete, onError }) => {
    record('accessControl.registerRefreshWithCredential')
    waveLynx.push(
      listen('waveLynx.inProgress', onInProgress),
      listen('waveLynx.complete', onComplete),
      listen('waveLynx.error', onError),
    )
  },
  unsubscribe: () => {
    record('accessControl.unsubscribe')
    end(waveLynx)
  },
  unauthenticate: async () => record('accessControl.unauthenticate'),
}
