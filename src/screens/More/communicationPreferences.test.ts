import { residents } from '../../../local-platform'
import { enterHome } from '../../utils/testHome'
import { getCommunicationPreferences, updateCommunicationPreferences } from './communicationPreferences'

test('a change of one kind of preference leaves the other kind alone', async () => {
  const platform = await enterHome(residents.david)
  const before = await getCommunicationPreferences()
  const [key = '', preference] = Object.entries(before.push)[0] ?? []
  const enabled = !preference?.enabled
  const sent = () => platform.received({ on: 'PATCH /v2/communication-preferences' }).map(({ body }) => body)

  await updateCommunicationPreferences({ push: { [key]: enabled } })
  await updateCommunicationPreferences({ intercom_communication_type: 'voice' })
  expect(sent()).toEqual([
    { push_preferences: [{ preference: key, enabled }] },
    { intercom_communication_type: 'voice', push_preferences: [] },
  ])
  const after = await getCommunicationPreferences()
  expect(after).toEqual({
    ...before,
    intercom_communication_type: 'voice',
    push: { ...before.push, [key]: { ...preference, enabled } },
  })
})

test.each([
  ['push_preferences.0', null],
  ['push_preferences.0.enabled', null],
])('a preference with %s as %s costs only itself', async (path, value) => {
  jest.spyOn(console, 'warn').mockImplementation()
  const platform = await enterHome(residents.david)
  const [, ...others] = Object.entries((await getCommunicationPreferences()).push)
  platform.addFault({ on: 'GET *communication-preferences', change: { [path]: value } })
  expect((await getCommunicationPreferences()).push).toEqual(Object.fromEntries(others))
})

test('the choice of calls is read also without any switch, and a switch whose state comes as a text', async () => {
  const platform = await enterHome(residents.david)
  const before = await getCommunicationPreferences()
  const read = (change: Record<string, unknown>) => {
    platform.addFault({ on: 'GET *communication-preferences', times: 1, change })
    return getCommunicationPreferences()
  }
  expect(await read({ push_preferences: null })).toEqual({ ...before, push: {} })
  const { push } = await read({ 'push_preferences.0.enabled': 'false' })
  expect(Object.values(push)[0]?.enabled).toBe(false)
})
