import { renderHook } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { accessControl } from '../bridges/accessControl/fake'
import { appState as phone, type AppStatus } from '../bridges/appState/fake'
import { useDisableApplePay } from './useDisableApplePay'

test('Apple Pay is held back only while the app of a unit with Salto locks is in front', () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const { rerender, unmount } = renderHook(
    ({ isSalto, appState }: { isSalto: boolean; appState?: AppStatus }) => useDisableApplePay(isSalto, appState),
    { initialProps: { isSalto: true } },
  )
  const offered = (isSalto: boolean, appState: AppStatus) => {
    rerender({ isSalto, appState })
    return accessControl.state.applePay
  }
  expect(accessControl.state.applePay).toBe(false)
  expect([offered(true, 'background'), offered(true, 'active'), offered(false, 'active')]).toEqual([true, false, true])
  rerender({ isSalto: true, appState: 'active' })
  const offeredUndrawn = (status: AppStatus) => {
    phone.changes.raise(status)
    return accessControl.state.applePay
  }
  expect([offeredUndrawn('background'), offeredUndrawn('active')]).toEqual([true, false])
  unmount()
  expect(accessControl.state.applePay).toBe(true)
})
