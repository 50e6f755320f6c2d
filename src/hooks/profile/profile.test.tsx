import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { residents, type Platform } from '../../../local-platform'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { clearSentryUserId, getProfileQueryKey } from '../../utils/profile'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useAcceptTermsMutation, useAreTermsDue, useProfileMutation, useProfileQuery, useSetSentryUserId } from '.'

let platform: Platform

beforeAll(async () => {
  platform = await enterHome(residents.david)
})
afterEach(() => client.clear())

const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: TestProviders })

test('a changed profile shows at once, a failed change in a banner', async () => {
  const { result } = render(() => ({ profile: useProfileQuery(), change: useProfileMutation() }))
  await waitFor(() => expect(result.current.profile.data).toBeDefined())
  const { id, email } = residents.david
  const names = { first_name: 'David', last_name: 'Okafor', email, mobile_phone: '' }
  const change = (after: typeof names) => result.current.change.mutate({ id, edit: { before: [names], after } })

  act(() => change({ ...names, first_name: 'Dave' }))
  await waitFor(() => expect(result.current.profile.data?.first_name).toBe('Dave'))

  platform.addFault({ on: 'PATCH /v2/users/*', times: 1, status: 422 })
  act(() => change({ ...names, first_name: 'D' }))
  await screen.findByText('An error occurred')
  expect(result.current.profile.data?.first_name).toBe('Dave')
})

test('of two changes the later one holds, also when the first is held up on its way', async () => {
  const { result } = render(() => useProfileMutation())
  const { id, email } = residents.david
  const start = { first_name: 'David', last_name: 'Okafor', email, mobile_phone: '' }
  const change = (first_name: string) =>
    result.current.mutateAsync({ id, edit: { before: [start], after: { ...start, first_name } } })

  platform.addFault({ on: 'PATCH /v2/users/*', times: 1, delay: 300 })
  await act(() => Promise.all([change('Dvae'), change('Dave')]))
  expect(platform.world.residents.find((each) => each.id === id)?.first_name).toBe('Dave')
})

test.each([
  ['at once, before the profile has been read anew', () => platform.addFault({ on: 'GET */users/me', noReply: true })],
  ['also on a phone that has no room for a note', () => void (keyValueStore.state.failure = new Error('full'))],
  ['when only the reply got lost', () => platform.addFault({ on: 'PATCH *', cutOff: true })],
])('accepted terms count %s', async (_why, disturb) => {
  await enterHome(residents.david)
  const { result } = render(() => ({ areDue: useAreTermsDue(), accept: useAcceptTermsMutation() }))
  await waitFor(() => expect(result.current.areDue).toBe(true))
  disturb()
  await act(() => result.current.accept.mutateAsync())
  await waitFor(() => expect(result.current.areDue).toBe(false))
})

test('refused terms stay due', async () => {
  await enterHome(residents.david)
  const { result } = render(() => ({ areDue: useAreTermsDue(), accept: useAcceptTermsMutation() }))
  await waitFor(() => expect(result.current.areDue).toBe(true))
  platform.addFault({ on: 'PATCH *', status: 500 })
  act(() => result.current.accept.mutate())
  await screen.findByText('An error occurred')
  expect(result.current.areDue).toBe(true)
})

test('without a profile nobody accepts anything', async () => {
  client.setQueryData(getProfileQueryKey(), { first_name: 'Nobody' })
  const { result } = render(useAcceptTermsMutation)
  act(() => result.current.mutate())
  await screen.findByText('An error occurred')
  expect(result.current.error?.message).toBe('Unable to accept terms with no userId')
})

test('crash reports carry the id of the resident, until the sign-out', async () => {
  render(useSetSentryUserId)
  await waitFor(() => expect(crashReporting.state.userId).toBe(residents.david.id))
  getDefaultStore().set(AuthAtom, 'UNAUTHENTICATING')
  clearSentryUserId()
  render(useSetSentryUserId)
  expect(crashReporting.state.userId).toBeNull()
  getDefaultStore().set(AuthAtom, 'AUTHENTICATED')
})
