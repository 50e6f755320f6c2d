import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { Hub } from '../../utils/hubs'
import { TestProviders } from '../../utils/testProviders'
import { PersonaContext } from '../../hooks/persona'
import { getPersona } from '../../hooks/persona/getPersona'
import { HubOfflineBannerProvider, useHubOfflineBannerContext, type HubOfflineBannerContextValue } from '.'

const read = jest.fn<void, [HubOfflineBannerContextValue]>()
const guard = () => (read.mock.lastCall?.[0] as HubOfflineBannerContextValue).unavailableHubOffline
function Reader() {
  read(useHubOfflineBannerContext())
  return null
}

const withHub = (hub?: Partial<Hub>) => (
  <TestProviders>
    <PersonaContext value={getPersona({ hub: hub as Hub })}>
      <HubOfflineBannerProvider>
        <Reader />
      </HubOfflineBannerProvider>
    </PersonaContext>
  </TestProviders>
)

test('a guard handed out while the hub was online refuses once it is offline; a unit without a hub needs none', () => {
  const action = jest.fn()
  const { rerender } = render(withHub({ online: true }))
  const early = guard()
  act(() => void early(action))
  expect(action).toHaveBeenCalledTimes(1)

  rerender(withHub({ online: false }))
  act(() => void early(action))
  expect(action).toHaveBeenCalledTimes(1)
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }))
  const refusal = 'Not available while Hub offline'
  expect(screen.queryByText(refusal)).toBeNull()

  act(() => void early(action))
  expect(screen.getByText(refusal)).toBeTruthy()
  rerender(withHub({ online: true }))
  expect(screen.queryByText(refusal)).toBeNull()

  rerender(withHub())
  act(() => void guard()(action))
  expect(action).toHaveBeenCalledTimes(2)
})
