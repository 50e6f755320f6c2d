import { act, renderHook } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../../local-platform'
import { useUnitAccessQuery } from '../../../hooks/unitAccess'
import { enterHome, hurry } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { guestFieldNames, pickGuestDetails, readGuestDetails, type GuestDetails } from '../../../utils/unitAccess'
import { useUnitInfo } from '../../../utils/units'
import { useCreateGuestAccessMutation, useUpdateGuestAccessMutation } from './mutations'

const mia = pickGuestDetails({ firstName: 'Mia', lastName: 'Novak', email: 'mia@example.com' })
const times = { startAt: '09:00:00', endAt: '10:00:00', repeatOn: [2] }
const [onLock, elsewhere] = [`/v2/units/${units.everything}/resident-guest-access-codes`, `/v1/units/204/access`]
let platform: Platform

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  platform = await enterHome(residents.ana, units.everything)
})

async function renderCreation(hasZWaveAccess: boolean, isSalto: boolean) {
  const useCreation = () => ({
    ...useCreateGuestAccessMutation({ hasZWaveAccess, isSalto }),
    known: [useUnitInfo().data, useUnitAccessQuery().data],
  })
  const { result } = renderHook(useCreation, { wrapper: TestProviders })
  while (!result.current.known.every(Boolean)) await act(() => new Promise(setImmediate))
  return (access: Parameters<typeof result.current.mutateAsync>[0]) => result.current.mutateAsync(access)
}

test.each([
  ['a code on the lock', 'permanent', true, false, onLock, undefined],
  ['a pass where guests open doors with their phones', 'permanent', true, true, elsewhere, 'ble'],
  ['at some times a code on the lock all the same', 'recurring', true, true, onLock, undefined],
  ['a code for the community in a home without a lock', 'recurring', false, false, elsewhere, 'code'],
] as const)('a guest gets %s', async (_why, activationType, hasZWaveAccess, isSalto, path, credential_type) => {
  const create = await renderCreation(hasZWaveAccess, isSalto)
  await act(() => create({ activationType, guest: mia, times }))
  const [sent, ...others] = platform.received({ on: 'POST *access*' })
  expect(others).toEqual([])
  expect(sent).toMatchObject({ path, body: { activation_type: activationType, first_name: 'Mia' } })
  expect(Object(sent?.body).credential_type).toBe(credential_type)
})

test('what is not on a lock is made anew when it was made unseen and has changed since', async () => {
  const create = await renderCreation(false, false)
  platform.addFault({ on: 'POST *access', cutOff: true, times: 1 })
  platform.addFault({ on: 'GET *access', cutOff: true })
  hurry()
  await act(() => expect(create({ activationType: 'permanent', guest: mia })).rejects.toThrow())
  platform.clearFaults()
  await act(() => create({ activationType: 'permanent', guest: { ...mia, firstName: 'Maya' } }))
  const guests = platform.world.units[0]?.access.get(residents.ana.id)?.guests ?? []
  expect(guests.filter(({ last_name }) => last_name === 'Novak')).toMatchObject([{ first_name: 'Maya' }])
})

async function renderChange(guestId: number | undefined) {
  const use = () => ({ ...useUpdateGuestAccessMutation(guestId), unit: useUnitInfo().data })
  const { result } = renderHook(use, { wrapper: TestProviders })
  while (!result.current.unit) await act(() => new Promise(setImmediate))
  return result.current.mutateAsync
}

test("a guest whose code names no primary lock is changed on the unit's first one", async () => {
  const change = await renderChange(7)
  const access = { activationType: 'permanent', guest: mia } as const
  const edit = { before: [access], after: access }
  await act(() => change({ edit, codeId: 1, deviceId: -1 }).catch(() => {}))
  expect(platform.received({ on: 'PATCH *codes*' })).toMatchObject([{ path: '/v1/hubs/5204/devices/2001/codes/7' }])
})

test('two residents each change another detail of a guest, and both changes hold', async () => {
  const guest = platform.world.units[0]?.access.get(residents.ana.id)?.guests?.[0]
  if (!guest) throw new Error('no guest')
  const change = await renderChange(guest.id)
  for (const [index, name] of guestFieldNames.entries()) {
    const shown = readGuestDetails(guest)
    const save = (details: Partial<GuestDetails>) => {
      const toAccess = (guest: GuestDetails) => ({ activationType: 'permanent', guest }) as const
      const edit = { before: [toAccess(shown)], after: toAccess({ ...shown, ...details }) }
      return change({ edit, codeId: guest.access.pin_codes[0]?.id ?? 0, deviceId: -1 })
    }
    const [here, there] = [{ [name]: 'here' }, { [guestFieldNames.at(index - 1) ?? '']: 'there' }]
    await act(() => save(there))
    await act(() => save(here))
    expect(readGuestDetails(guest)).toEqual({ ...shown, ...there, ...here })
  }
})

test('of two saves of a guest the later one holds, also when the first is slow', async () => {
  const guest = platform.world.units[0]?.access.get(residents.ana.id)?.guests?.[0]
  const [code] = guest?.access.pin_codes ?? []
  const change = await renderChange(guest?.id)
  const toAccess = (firstName: string) => ({ activationType: 'permanent', guest: { ...mia, firstName } }) as const
  const save = (firstName: string) =>
    change({
      edit: { before: [toAccess('')], after: toAccess(firstName) },
      codeId: code?.id ?? 0,
      deviceId: code?.devices[0]?.id,
    })
  platform.addFault({ on: 'PATCH *codes*', delay: 300, times: 1 })
  await act(() => Promise.all([save('Maya'), save('Maja')]))
  expect(guest?.first_name).toBe('Maja')
})

test.each([
  ['a day that cannot be read stays with its code', 1, [1], [1], ['Monday', 'friday']],
  ['the times of a code that has replaced the edited one stay', 5, [1], [1], ['Monday', 'friday']],
  ['a day taken away on another phone stays away', 1, [1, 4], [1, 4, 6], ['Monday', 'Saturday', 'friday']],
])('%s when the guest is changed', async (_what, codeId, shownDays, chosenDays, sentDays) => {
  const change = await renderChange(7)
  const times = { recurring_start_time: '09:00:00', recurring_end_time: '10:00:00' }
  const days = ['Monday', 'friday']
  const code = { id: 1, activation_type: 'recurring', code: '4829', locations: ['unit'], capabilities: [], devices: [] }
  const access = { pin_codes: [{ ...code, ...times, recurring_repeat_on: days }], mobile: [] }
  const guest = { id: 7, first_name: 'Mia', last_name: 'Novak', email: '', phone: '', access }
  platform.addFault({ on: 'GET *access', change: { guests: [guest] } })

  const toAccess = (firstName: string, repeatOn: number[]) => {
    const shown = { startAt: '09:00:00', endAt: '10:00:00', repeatOn }
    return { activationType: 'recurring', guest: { ...mia, firstName }, times: shown } as const
  }
  const edit = { before: [toAccess('Mia', shownDays)], after: toAccess('Maya', chosenDays) }
  await act(() => change({ edit, codeId, deviceId: -1 }).catch(() => {}))
  expect(platform.received({ on: 'PATCH *codes*' })).toMatchObject([
    { body: { first_name: 'Maya', recurring_repeat_on: sentDays } },
  ])
})
