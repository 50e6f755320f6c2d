/*
 * Renders the rent card in a simulated home and checks what reaches the fake link and analytics
 * bridges. One test presses both ways to the portal, the other gives addresses that aren't web
 * pages and expects a message instead of an opened link.
 */
import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { residents, units } from '../../../local-platform'
import { analytics } from '../../bridges/analytics/fake'
import { links } from '../../bridges/links/fake'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { DashboardRentPayWidget } from '.'

const metrics = { frame: { x: 0, y: 0, width: 360, height: 740 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }

/**
 * Signs in and renders the card. A given address replaces that of the first unit in the platform's
 * answer, and must be set before the render so that the card doesn't start with the usual one.
 */
async function open(rent_pay_url?: string) {
  const platform = await enterHome(residents.ben, units.everything)
  if (rent_pay_url) platform.addFault({ on: 'GET /v3/units', change: { 'records.0.group.rent_pay_url': rent_pay_url } })
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <TestProviders>
          <DashboardRentPayWidget />
        </TestProviders>
      </NavigationContainer>
    </SafeAreaProvider>,
  )
  await settled()
}

// Gives back the real `Date.now`, which one test holds at a fixed time, and `console.warn`, which
// the other silences.
afterEach(() => jest.restoreAllMocks())

test('button and menu open the portal, and each press is counted', async () => {
  await open()
  fireEvent.press(screen.getByRole('button', { name: 'Go to Portal, link' }))
  fireEvent.press(screen.getByRole('button', { name: 'Open Menu' }))
  const item = await screen.findByRole('menuitem', { name: 'Go to Portal' })
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000) // At once, it would be a double tap.
  fireEvent.press(item)
  // Two entries, one from the button and one from the menu item.
  await waitFor(() => expect(links.state.opened).toEqual(Array(2).fill('https://rent.example.com')))
  expect(analytics.state.events.map(({ name }) => name)).toEqual(Array(2).fill('rent_pay_pressed'))
})

test.each(['intent://rent', 'tel:5550100'])('"%s" is no page, and not opened', async (address) => {
  jest.spyOn(console, 'warn').mockImplementation()
  await open(address)
  fireEvent.press(screen.getByRole('button', { name: 'Go to Portal, link' }))
  expect(await screen.findByText(`Cannot open ${address} on this device.`)).toBeTruthy()
  expect(links.state.opened).toEqual([])
})
