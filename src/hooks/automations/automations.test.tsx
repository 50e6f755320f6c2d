import { act, renderHook, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { noOutcome } from '../../utils/automations'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useUpdateAutomation } from '.'

const unitId = units.everything
const lights = { device_id: 2003, attribute: 'on' }
const door = { device_id: 2001, attribute: 'locked' }
const motion = { device_id: 2007, attribute: 'motion_binary' }

const toBody = (name: string, cause: typeof lights, effects: (typeof lights)[]) => ({
  name,
  device_attribute_causes: [{ ...cause, operator: '==' as const, value: 'true' }],
  ...noOutcome,
  device_attribute_effects: effects.map((effect) => ({ ...effect, target_state: 'true' })),
})

test.each([
  ['stays, also where the automation sets what sets it off', lights, lights, [lights, door]],
  ['gives way where the automation would set itself off only by both changes', motion, door, [lights]],
])('what another resident has added to an automation meanwhile %s', async (_what, opened, chosen, expected) => {
  const platform = await enterHome(residents.ana, unitId)
  const stored = platform.world.units.find(({ id }) => id === unitId)?.automations[0]
  Object.assign(stored ?? {}, toBody('Evening', opened, [lights, door]))

  const { result } = renderHook(() => useUpdateAutomation(unitId, stored?.id), { wrapper: TestProviders })
  const edit = { before: [toBody('Evening', opened, [lights])], after: toBody('Late', chosen, [lights]) }
  await act(() => result.current.mutateAsync(edit))
  expect(stored).toMatchObject(toBody('Late', chosen, expected))
})

test('of two quick saves the later one holds, though the first is held up on its way', async () => {
  const platform = await enterHome(residents.ana, unitId)
  const stored = platform.world.units.find(({ id }) => id === unitId)?.automations[0]
  Object.assign(stored ?? {}, toBody('Evening', door, [lights]))
  const { result } = renderHook(() => useUpdateAutomation(unitId, stored?.id), { wrapper: TestProviders })
  const rename = (name: string) => {
    const edit = { before: [toBody('Evening', door, [lights])], after: toBody(name, door, [lights]) }
    return result.current.mutateAsync(edit)
  }
  const SAVE = 'PATCH */automations/*'
  platform.addFault({ on: SAVE, delay: 200, times: 1 })
  const first = rename('First')
  await waitFor(() => expect(platform.received({ on: SAVE })).toHaveLength(1))
  await act(() => Promise.all([first, rename('Second')]))
  expect(stored?.name).toBe('Second')
})

test('a save that is held up on its way holds up no other automation', async () => {
  const platform = await enterHome(residents.ana, unitId)
  const [held, other] = platform.world.units.find(({ id }) => id === unitId)?.automations ?? []
  const early = toBody('Early', door, [lights])
  for (const automation of [held, other])
    Object.assign(automation ?? {}, early, { time_cause: { time: '', repeat_on: [] } })
  const useSaves = () => [useUpdateAutomation(unitId, held?.id), useUpdateAutomation(unitId, other?.id)]
  const { result } = renderHook(useSaves, { wrapper: TestProviders })
  platform.addFault({ on: `PATCH */automations/${held?.id}`, delay: 1000 })
  const [late, soon] = result.current.map((save) =>
    save.mutateAsync({ before: [early], after: { ...early, name: 'Late' } }),
  )
  await act(async () => soon)
  expect([held?.name, other?.name]).toEqual(['Early', 'Late'])
  await act(async () => late)
})
