import { act, renderHook, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../local-platform'
import { keyValueStore } from '../bridges/keyValueStore'
import { push } from '../bridges/push/fake'
import { followNotifications } from '../hooks/notifications'
import { getProfileQueryKey } from '../utils/profile'
import { client } from '../utils/queryClient'
import { enterHome } from '../utils/testHome'
import { TestProviders } from '../utils/testProviders'
import { setCurrentUnit, useUnitInfo } from '../utils/units'
import { getSignedInScreens } from './signedInScreens'
import { useIsProfileAwaited } from './useIsProfileAwaited'
import { useIsUnitSelected } from './useIsUnitSelected'

describe('a signed-in resident sees', () => {
  const ready = {
    updateRequired: false,
    isInvited: false,
    isEnding: false,
    needsUnitSelection: false,
    personaLoading: false,
    onboarded: true,
  }
  test.each([
    ['the tabs', {}, 'tabs'],
    ['the need for an update before anything else', { updateRequired: true, personaLoading: true }, 'updateRequired'],
    [
      'the choice of a unit before what the unit has',
      { needsUnitSelection: true, personaLoading: true },
      'unitSelection',
    ],
    ['what an invitation leads to before their own home', { isInvited: true, personaLoading: true }, 'registration'],
    ['nothing of their home any more while they are signed out', { isEnding: true }, 'loading'],
    ['the loading screen until the stored flag is read', { onboarded: undefined }, 'loading'],
    ['the first tour', { onboarded: false }, 'onboarding'],
  ])('%s', (_why, facts, screens) => expect(getSignedInScreens({ ...ready, ...facts })).toBe(screens))
})

describe('the unit', () => {
  beforeAll(followNotifications)
  beforeEach(() => {
    for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  })

  const settle = async () => {
    const { result } = renderHook(() => ({ ...useIsUnitSelected(), unitId: useUnitInfo().data?.unitId }), {
      wrapper: TestProviders,
    })
    await waitFor(() => expect(result.current.unitSelectionLoading).toBe(false))
    return result
  }

  test.each([
    ['is the only one', residents.ben, undefined, { unitId: 204, needsUnitSelection: false }],
    ['has to be chosen among several', residents.ana, undefined, { unitId: undefined, needsUnitSelection: true }],
    ['stays as stored', residents.ana, 311, { unitId: 311, needsUnitSelection: false }],
    ['is another one when the stored one is gone', residents.ben, 311, { unitId: 204, needsUnitSelection: false }],
    [
      'has to be chosen again when the stored one is gone',
      residents.ana,
      999,
      { unitId: undefined, needsUnitSelection: true },
    ],
  ])('%s', async (_why, resident, stored, expected) => {
    await enterHome(resident)
    if (stored) await keyValueStore.setItem('unitId', String(stored))
    const result = await settle()
    await waitFor(() => expect(result.current).toMatchObject(expected))
  })

  test('stays while its record in the list cannot be read', async () => {
    const platform = await enterHome(residents.ana, units.everything)
    platform.addFault({ on: 'GET /v3/units', change: { 'records.0.id': null } })
    const result = await settle()
    expect(result.current).toMatchObject({ unitId: units.everything, needsUnitSelection: false })
  })

  test('follows a notification once: the resident may then go elsewhere', async () => {
    await enterHome(residents.ana)
    await keyValueStore.setItem('unitId', String(units.everything))
    push.notifications.raise({ unit_id: String(units.plain) })
    const result = await settle()
    expect(result.current.unitId).toBe(units.plain)

    await act(() => setCurrentUnit({ unitId: units.everything }))
    await act(() => client.refetchQueries())
    expect(result.current.unitId).toBe(units.everything)
  })

  test('follows a notification for one that the resident has got since the units were read', async () => {
    const { world } = await enterHome(residents.ben, units.everything)
    const result = await settle()
    world.residents.find(({ id }) => id === residents.ben.id)?.unit_ids.push(units.plain)
    act(() => push.notifications.raise({ unit_id: String(units.plain) }))
    await waitFor(() => expect(result.current.unitId).toBe(units.plain))
  })
})

test('the home opens without the profile when that cannot be read, and stays open at the next try', async () => {
  const platform = await enterHome(residents.ben, units.everything)
  platform.addFault({ on: 'GET */users/me', status: 429 })
  const { result } = renderHook(useIsProfileAwaited, { wrapper: TestProviders })
  expect(result.current).toBe(true)
  await waitFor(() => expect(result.current).toBe(false))
  platform.clearFaults()
  const answers: boolean[] = []
  await act(async () => {
    const read = client.refetchQueries({ queryKey: getProfileQueryKey() })
    answers.push(result.current)
    await read
  })
  expect([...answers, result.current]).toEqual([false, false])
})
