/*
 * Checks which addresses useLinking opens and what the resident reads when it doesn't. The hook
 * runs inside the test providers, which also render its message, so the tests look for that text
 * on the screen and for opened addresses in the fake link bridge.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native'
import { resetBridges } from '../../bridges/fakes'
import { links } from '../../bridges/links/fake'
import { settings } from '../settings'
import { TestProviders as wrapper } from '../testProviders'
import { useLinking, type LinkKind } from '.'

beforeEach(() => {
  resetBridges()
  jest.spyOn(console, 'warn').mockImplementation()
  // The same address appears in the third failure case, where the message must not reveal it.
  settings.hiddenPartnerUrl = 'partner://signed-in'
})

test.each<[string, string, LinkKind | undefined, string]>([
  ['names the address', 'https://habitra.example', undefined, 'Cannot open https://habitra.example on this device.'],
  ['names the missing application', 'tel:+1', 'phone', 'No phone application available to perform this action'],
  ['keeps the partner address to itself', 'partner://signed-in', undefined, 'Cannot open provided URL on this device.'],
])('a failure to open %s', async (_why, url, kind, text) => {
  links.state.failure = new Error('No application')
  const { result } = renderHook(() => useLinking(kind), { wrapper })
  await act(() => result.current.openURL(url))
  expect(screen.getByText(text)).toBeTruthy()
  fireEvent.press(screen.getByText('Dismiss'))
  expect(screen.queryByText(text)).toBeNull()
})

test('an address that could start any app is not opened, but for those of partners', async () => {
  const { result } = renderHook(() => useLinking(), { wrapper })
  await act(() => result.current.openURL('intent://scan'))
  expect(screen.getByText('Cannot open intent://scan on this device.')).toBeTruthy()
  settings.partnerUrls.livly = 'livly://home'
  // An upper-case scheme must pass too, as schemes ignore case.
  await act(() => result.current.openURL('HTTPS://habitra.example'))
  // Opens only because this address was put into partnerUrls above; the unlisted intent: address
  // was refused.
  await act(() => result.current.openURL('livly://home'))
  expect(links.state.opened).toEqual(['HTTPS://habitra.example', 'livly://home'])
})

test('a double tap opens an address once, and a later tap again', async () => {
  const { result } = renderHook(() => useLinking(), { wrapper })
  const tap = () => result.current.openURL('https://rent.example')
  // Both taps start before either has finished, so the second must be dropped without waiting for
  // the first.
  await act(() => Promise.all([tap(), tap()]))
  expect(links.state.opened).toHaveLength(1)
  // Moves the clock on by a second instead of waiting, which is enough for the same address to
  // count as a new tap.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000)
  await act(tap)
  expect(links.state.opened).toHaveLength(2)
})
