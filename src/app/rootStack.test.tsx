import { startTestPlatform } from '../utils/http/testPlatform'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { residents, units, type Platform } from '../../local-platform'
import { resetBridges } from '../bridges/fakes'
import { keyValueStore } from '../bridges/keyValueStore'
import { push } from '../bridges/push/fake'
import { registerNotificationListener } from '../hooks/notifications'
import { login } from '../utils/credentials'
import { client } from '../utils/queryClient'
import { TestProviders } from '../utils/testProviders'
import { setCurrentUnit, unitCell, useUnitInfo } from '../utils/units'
import { AuthAtom } from './store/atoms/authentication'
import { getSignedInScreens } from './signedInScreens'
import { useIsUnitSelected } from './useIsUnitSelected'

describe('a signed-in resident sees', () => {
  const ready = {
    updateRequired: false,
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
    ['the loading screen until the stored flag is read', { onboarded: undefined }, 'loading'],
    ['the first tour', { onboarded: false }, 'onboarding'],
  ])('%s', (_why, facts, screens) => expect(getSignedInScreens({ ...ready, ...facts })).toBe(screens))
})

describe('the unit', () => {
  let platform: Platform
  beforeAll(async () => {
    platform = await startTestPlatform()
  })
  beforeEach(() => {
    for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
    resetBridges()
    client.clear()
    unitCell.bust()
    platform.freshWorld()
    getDefaultStore().set(AuthAtom, 'AUTHENTICATED')
  })
  afterAll(() => {
    client.clear()
    return platform.close()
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
    await login(resident)
    if (stored) await keyValueStore.setItem('unitId', String(stored))
    const result = await settle()
    await waitFor(() => expect(result.current).toMatchObject(expected))
  })

  test('follows a notification once: the resident may then go elsewhere', async () => {
    await login(residents.ana)
    await keyValueStore.setItem('unitId', String(units.everything))
    const end = registerNotificationListener(async () => undefined)
    push.notifications.raise({ unit_id: String(units.plain) })
    const result = await settle()
    expect(result.current.unitId).toBe(units.plain)

    await act(() => setCurrentUnit({ unitId: units.everything }))
    await act(() => client.refetchQueries())
    expect(result.current.unitId).toBe(units.everything)
    end()
  })
})
