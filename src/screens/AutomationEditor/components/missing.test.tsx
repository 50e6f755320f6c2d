import { NavigationContainer } from '@react-navigation/native'
import { act, render, renderHook, screen } from '@testing-library/react-native'
import { residents, units } from '../../../../local-platform'
import { PlatformProvider } from '../../../components/AppRoot'
import { useCurrentAutomation } from '../../../components/Automation'
import { createStackNavigator, type RouteParams } from '../../../components/navigation'
import { enterHome, settled } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { OutcomeSettings } from './OutcomeSettings'
import { TriggerSettings } from './TriggerSettings'

const [UNREADABLE, GONE] = [2001, 99]
const Stack = createStackNavigator<RouteParams>()

test.each([
  ['a trigger that is gone, and an outcome that cannot be read just then', GONE, UNREADABLE],
  ['a trigger that cannot be read just then, and an outcome that is gone', UNREADABLE, GONE],
])('of %s, only the one that is gone is to be deleted', async (_which, cause, effect) => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  const platform = await enterHome(residents.ana, units.everything)
  const stored = platform.world.units.find(({ id }) => id === units.everything)?.automations[0]
  if (!stored) throw new Error('The home has no automation')
  platform.addFault({ on: 'GET /v3/units/*/devices', change: { 'records.0.type': null } })
  const automation = {
    ...stored,
    name: 'Evening',
    device_attribute_causes: [{ device_id: cause, attribute: 'locked', operator: '==' as const, value: 'true' }],
    device_attribute_effects: [{ device_id: effect, attribute: 'locked', target_state: 'true' }],
  }
  const { result } = renderHook(useCurrentAutomation)
  act(() => result.current[1]({ type: 'COPY_FROM_SERVER', payload: { automation } }))
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator>
            <Stack.Screen name="AutomationsNavigator">
              {() => (
                <>
                  <TriggerSettings disabled={false} />
                  <OutcomeSettings disabled={false} />
                </>
              )}
            </Stack.Screen>
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  await settled()
  expect(screen.getAllByRole('button', { name: 'Delete: Device not found' })).toHaveLength(1)
  expect(screen.getAllByRole('button', { name: 'Try again' })).toHaveLength(1)
})
