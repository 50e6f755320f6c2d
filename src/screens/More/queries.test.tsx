import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { residents, type Platform } from '../../../local-platform'
import { enterHome, hurry } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useCommunicationPreferencesQuery, useUpdateCommunicationPreferencesMutation } from './queries'

const PATCH = 'PATCH /v2/communication-preferences'
let platform: Platform
beforeEach(async () => {
  platform = await enterHome(residents.ben)
})

async function openPreferences() {
  const { result } = renderHook(
    () => ({ query: useCommunicationPreferencesQuery(), save: useUpdateCommunicationPreferencesMutation().mutate }),
    { wrapper: TestProviders },
  )
  await waitFor(() => expect(result.current.query.data).toBeDefined())
  const turnOff = (key: string) => act(() => result.current.save({ push: { [key]: false } }))
  const getShown = () => ['push_alerts', 'push_maintenance'].map((key) => result.current.query.data?.push[key]?.enabled)
  return { result, turnOff, getShown }
}

const getHeld = () => {
  const ben = platform.world.residents.find(({ email }) => email === residents.ben.email)
  return ['push_alerts', 'push_maintenance'].map(
    (key) => ben?.preferences.push_preferences.find(({ preference }) => preference === key)?.enabled,
  )
}

test.each([
  ['both hold', {}, [false, false]],
  ['a refusal of the first leaves the second', { status: 422 }, [true, false]],
  ['the first may have lost its reply', { cutOff: true }, [false, false]],
])('of two switches turned quickly, %s', async (_what, fault, outcome) => {
  platform.addFault({ on: PATCH, times: 1, delay: 50, ...fault })
  const { turnOff, getShown } = await openPreferences()
  turnOff('push_alerts')
  turnOff('push_maintenance')
  await waitFor(() => expect(getShown()).toEqual([false, false]))
  await waitFor(() => expect(platform.received({ on: PATCH })).toHaveLength(2))
  await waitFor(() => expect(getHeld()).toEqual(outcome))
  await waitFor(() => expect(getShown()).toEqual(outcome))
})

test('a change of which nobody can tell what became of it shows as it is, and an error is told', async () => {
  const { turnOff, getShown } = await openPreferences()
  platform.addFault({ on: PATCH, times: 1, cutOff: true, delay: 300 })
  turnOff('push_alerts')
  await waitFor(() => expect(platform.received({ on: PATCH })).toHaveLength(1))
  platform.addFault({ on: 'GET /v2/communication-preferences', times: 2, cutOff: true })
  hurry()
  await screen.findByText(/^We couldn't tell/)
  await waitFor(() => expect(getShown()).toEqual([false, true]))
})

test('the choice of calls leaves the switches alone', async () => {
  const { result, getShown } = await openPreferences()
  act(() => result.current.save({ intercom_communication_type: 'none' }))
  await waitFor(() => expect(platform.received({ on: PATCH })).toHaveLength(1))
  expect(result.current.query.data?.intercom_communication_type).toBe('none')
  expect([getShown(), getHeld()]).toEqual([
    [true, true],
    [true, true],
  ])
})
