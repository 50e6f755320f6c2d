import { act, renderHook } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useUpdateAutomation } from '.'

const unitId = units.everything
const lights = { device_id: 2003, attribute: 'on' }
const door = { device_id: 2001, attribute: 'locked' }
const motion = { device_id: 2007, attribute: 'motion_binary' }

test.each([
  ['stays, also where the automation sets what sets it off', lights, lights, [lights, door]],
  ['gives way where the automation would set itself off only by both changes', motion, door, [lights]],
])('what another resident has added to an automation meanwhile %s', async (_what, opened, chosen, expected) => {
  const platform = await enterHome(residents.ana, unitId)
  const stored = platform.world.units.find(({ id }) => id === unitId)?.automations[0]
  const toBody = (name: string, cause: typeof lights, effects: (typeof lights)[]) => ({
    name,
    device_attribute_causes: [{ ...cause, operator: '==' as const, value: 'true' }],
    device_attribute_effects: effects.map((effect) => ({ ...effect, target_state: 'true' })),
    scene_effects: [],
  })
  Object.assign(stored ?? {}, toBody('Evening', opened, [lights, door]))

  const { result } = renderHook(() => useUpdateAutomation(unitId), { wrapper: TestProviders })
  const edit = { before: [toBody('Evening', opened, [lights])], after: toBody('Late', chosen, [lights]) }
  await act(() => result.current.mutateAsync({ automationId: Number(stored?.id), edit }))
  expect(stored).toMatchObject(toBody('Late', chosen, expected))
})
