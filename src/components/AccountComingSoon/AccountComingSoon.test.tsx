import { fireEvent, render, screen } from '@testing-library/react-native'
import { links } from '../../bridges/links/fake'
import { settings } from '../../utils/settings'
import { TestProviders as wrapper } from '../../utils/testProviders'
import { AccountComingSoon } from '.'

test('who waits for their community can write to the support', () => {
  render(<AccountComingSoon />, { wrapper })
  fireEvent.press(screen.getByRole('link', { name: settings.supportEmail }))
  expect(links.state.opened).toEqual([`mailto:${settings.supportEmail}`])
})
