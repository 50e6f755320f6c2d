import { NavigationContainer } from '@react-navigation/native'
import { onlineManager } from '@tanstack/react-query'
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import type { PropsWithChildren } from 'react'
import { Platform } from 'react-native'
import { residents, units } from '../../../local-platform'
import { onlineAtom, settledOnlineAtom } from '../../app/store/atoms/connectivity'
import { links } from '../../bridges/links/fake'
import { wallet } from '../../bridges/wallet/fake'
import { PersonaContextProvider } from '../../hooks/persona'
import { useLockCanAddAppleWalletPass, useLockCanViewAppleWalletPass } from '../../hooks/walletPass'
import { client } from '../../utils/queryClient'
import { settings } from '../../utils/settings'
import { keyValueStore } from '../../utils/storage'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { setCurrentUnit } from '../../utils/units'
import { OfflineBannerProvider } from '../OfflineBanner'
import { AddPassButton, ViewPassButton } from './buttons'

const InHome = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <TestProviders>
      <PersonaContextProvider>
        <OfflineBannerProvider>{children}</OfflineBannerProvider>
      </PersonaContextProvider>
    </TestProviders>
  </NavigationContainer>
)

const stored = () => keyValueStore.getItem('appleWalletPassUrl')

function playPhone(OS: 'ios' | 'android', version: string) {
  jest.replaceProperty(Platform, 'OS', OS)
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version as never)
}
afterEach(() => jest.restoreAllMocks())

const ADD = [true, false]
const VIEW = [false, true]
const NEITHER = [false, false]

test.each([
  ['the wallet lacks the pass', 'ios', '16.0', true, false, ADD],
  ['the wallet holds it', 'ios', '17.4', true, true, VIEW],
  ['the platform says nothing of a pass', 'ios', '16.0', true, undefined, NEITHER],
  ['the community offers none', 'ios', '16.0', false, false, NEITHER],
  ['the iPhone is too old', 'ios', '15.7', true, false, NEITHER],
  ['it is no iPhone', 'android', '16', true, false, NEITHER],
] as const)('what is offered when %s', async (_why, OS, version, isPossible, apple_phone, expected) => {
  playPhone(OS, version)
  const platform = await enterHome(residents.ben, units.everything)
  platform.addFault({ on: 'GET *access', change: { user: { provisioned_passes: { apple_phone } } } })
  platform.addFault({ on: 'GET *provisioning_permissions', change: { provisioning_possible: isPossible } })
  const { result } = renderHook(() => [useLockCanAddAppleWalletPass(), useLockCanViewAppleWalletPass()], {
    wrapper: InHome,
  })
  await waitFor(() => expect(client.getQueryData(['unitAccess.persist', units.everything])).toBeTruthy())
  await settled()
  await waitFor(() => expect(result.current).toEqual(expected))
})

describe('on an iPhone', () => {
  beforeEach(() => playPhone('ios', '17.4'))

  const press = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Add to Apple Wallet' }))
    await settled()
  }

  test('the pass is added once, and its address goes with the unit', async () => {
    const platform = await enterHome(residents.ben, units.everything)
    render(<AddPassButton style={{}} rounding={12} inverseColor="white" />, { wrapper: InHome })
    await press()
    await press()
    await waitFor(() => expect(wallet.state.requested).toHaveLength(1))
    expect(platform.received({ on: 'POST *prepare_provisioning' })).toMatchObject([{ body: {} }])

    await act(async () => wallet.added.raise({ url: 'shoebox://pass' }))
    expect(screen.getByText(/Successfully added to Wallet/)).toBeTruthy()
    await waitFor(async () => expect(await stored()).toBe('shoebox://pass'))
    await act(() => setCurrentUnit({ unitId: units.plain }))
    expect(await stored()).toBeNull()
  })

  test('whoever leaves and comes back while the pass is made gets one', async () => {
    const platform = await enterHome(residents.ben, units.everything)
    platform.addFault({ on: 'POST *prepare_provisioning', delay: 300, times: 1 })
    const button = <AddPassButton style={{}} rounding={12} inverseColor="white" />
    const first = render(button, { wrapper: InHome })
    fireEvent.press(screen.getByRole('button', { name: 'Add to Apple Wallet' }))
    await waitFor(() => expect(platform.received({ on: 'POST *prepare_provisioning' })).toHaveLength(1))
    first.unmount()
    render(button, { wrapper: InHome })
    await press()
    await waitFor(() => expect(wallet.state.requested).toHaveLength(1))
    expect(platform.received({ on: 'POST *prepare_provisioning' })).toHaveLength(1)
  })

  test.each([
    ['developers who have the code get a pass for any phone', '0123456789', { code: '0123456789' }],
    ['without the code the phone is checked', undefined, {}],
  ])('with the developers’ switch on, %s', async (_what, code, body) => {
    jest.replaceProperty(settings, 'walletDeveloperCode', code)
    const platform = await enterHome(residents.ben, units.everything)
    await keyValueStore.setItem('devModeAppleWallet', 'true')
    render(<AddPassButton style={{}} rounding={12} inverseColor="white" />, { wrapper: InHome })
    await settled()
    await press()
    await waitFor(() => expect(platform.received({ on: 'POST *prepare_provisioning' })).toMatchObject([{}]))
    expect(platform.received({ on: 'POST *prepare_provisioning' })[0]?.body).toEqual(body)
  })

  const setOnline = (isOnline: boolean) =>
    act(() => {
      // In this order no timer stays behind.
      getDefaultStore().set(settledOnlineAtom, isOnline)
      getDefaultStore().set(onlineAtom, isOnline)
    })

  test('without a network a tap says why nothing happens', async () => {
    const platform = await enterHome(residents.ben, units.everything)
    render(<AddPassButton style={{}} rounding={12} inverseColor="white" />, { wrapper: InHome })
    setOnline(false)
    await press()
    expect(screen.getByText('Not available while offline')).toBeTruthy()
    setOnline(true)
    expect(platform.received({ on: 'POST *prepare_provisioning' })).toEqual([])
  })

  test.each([
    ['the platform refuses in a success', { change: { errors: { detail: 'No pass' } } }],
    ['the platform fails', { status: 500 }],
  ])('a failure is told, and another try possible, when %s', async (_why, fault) => {
    jest.spyOn(console, 'error').mockImplementation()
    const platform = await enterHome(residents.ben, units.everything)
    platform.addFault({ on: 'POST *prepare_provisioning', times: 1, ...fault })
    render(<AddPassButton style={{}} rounding={8} inverseColor="white" />, { wrapper: InHome })
    await press()
    expect(await screen.findByText('Error adding pass to Wallet')).toBeTruthy()
    await press()
    await waitFor(() => expect(wallet.state.requested).toHaveLength(1))
    await act(async () => wallet.closed.raise())
    expect(screen.getByRole('button', { name: 'Add to Apple Wallet', busy: false })).toBeTruthy()
  })

  test.each([
    ['the stored address', 'shoebox://stored', 'shoebox://found', 'shoebox://stored'],
    ['the one that the wallet tells, which is then stored', '', 'shoebox://found', 'shoebox://found'],
    ['the wallet itself', '', null, 'shoebox://'],
  ])('without a network, too, the pass is opened by %s', async (_what, storedUrl, foundUrl, expected) => {
    await enterHome(residents.ben, units.everything)
    await keyValueStore.setItem('appleWalletPassUrl', storedUrl)
    wallet.state.passUrl = foundUrl
    onlineManager.setOnline(false)
    render(<ViewPassButton />, { wrapper: InHome })
    fireEvent.press(await screen.findByRole('button', { name: 'View in Apple Wallet' }))
    expect(links.state.opened).toEqual([expected])
    await waitFor(async () => expect(await stored()).toBe(storedUrl || (foundUrl ?? '')))
    onlineManager.setOnline(true)
  })
})
