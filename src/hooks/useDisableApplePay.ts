import { getPhoneSystem } from '@habitra/utils'
import { useEffect } from 'react'
import { accessControl } from '../bridges/accessControl'
import { appState, type AppStatus } from '../bridges/appState'

/** Near a Salto lock an iPhone would offer to pay, in front of the app that opens the door. */
export function useDisableApplePay(isSalto: boolean, status: AppStatus | undefined) {
  const isInTheWay = isSalto && status !== 'background' && getPhoneSystem() === 'ios'
  useEffect(() => (isInTheWay ? holdBackApplePay() : undefined), [isInTheWay])
}

/** Returns what ends it. A screen that isn't drawn, as below two others, doesn't hear that the resident leaves the app. */
function holdBackApplePay() {
  accessControl.disableApplePay()
  let isAway = false
  const stopFollowing = appState.onChange((status) => {
    if (isAway === (status === 'background')) return
    isAway = !isAway
    if (isAway) accessControl.enableApplePay()
    else accessControl.disableApplePay()
  })
  return () => {
    stopFollowing()
    accessControl.enableApplePay()
  }
}
