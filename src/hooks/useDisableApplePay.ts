import { getPhoneSystem } from '@habitra/utils'
import { useEffect } from 'react'
import { accessControl } from '../bridges/accessControl'
import type { AppStatus } from '../bridges/appState'

/** Near a Salto lock an iPhone would offer to pay, in front of the app that opens the door. */
export function useDisableApplePay(isSalto: boolean, appState: AppStatus | undefined) {
  const isInTheWay = isSalto && appState !== 'background' && getPhoneSystem() === 'ios'
  useEffect(() => {
    if (!isInTheWay) return
    accessControl.disableApplePay()
    return accessControl.enableApplePay
  }, [isInTheWay])
}
