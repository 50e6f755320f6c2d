/*
 * Runs the submit hook against a local platform, to show that two calls for one device share one
 * ticket and that a reply without a ticket number counts as success.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { residents, units } from '../../../../local-platform'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { TroubleshootContextProvider } from '../Troubleshoot'
import { useSubmitTicket } from './useSubmitTicket'

/**
 * The hook keeps a ticket that lacks its note in the troubleshooting context; without the provider
 * its setter would only warn.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <TroubleshootContextProvider>{children}</TroubleshootContextProvider>
  </TestProviders>
)

test('who comes back and asks again before the first ticket has its answer gets that one', async () => {
  const platform = await enterHome(residents.ben, units.everything)
  // Each call mounts a tree with its own context, so the visits share no troubleshooting state.
  const open = () => renderHook(() => useSubmitTicket(), { wrapper }).result.current
  const ticket = { unitId: units.everything, deviceId: 2001 }
  const visits = [open(), open()]
  // Both calls start before either is awaited, so the second finds the first still under way.
  const [first, second] = await act(() =>
    Promise.all(visits.map(({ createTicketAutomatically }) => createTicketAutomatically(ticket))),
  )
  expect(second).toEqual(first)
  // Equal replies alone wouldn't prove that a single ticket was made.
  expect(platform.received({ on: 'POST /v2/units/*/support' })).toHaveLength(1)
})

test('a ticket that has no number yet is no failure', async () => {
  const platform = await enterHome(residents.ben, units.everything)
  platform.addFault({ on: 'POST /v2/units/*/support', change: { 'ticket.id': null } })
  const { result } = renderHook(() => useSubmitTicket(), { wrapper })
  const ticket = { unitId: units.everything, deviceId: 2001 }
  await act(() => expect(result.current.createTicketAutomatically(ticket)).resolves.toBeDefined())
})
