import { useTheme } from '@habitra/native-ui'
import { createStackNavigator, getStackOptions, type AutomationRoutes } from '../../components/navigation'
import { common } from '../../utils/strings'
import { Automation } from './Automation'
import { DeviceEffect } from './DeviceEffect'
import { DeviceEffectSelect } from './DeviceEffectSelect'
import { Name } from './Name'
import { Outcomes } from './Outcomes'
import { SceneEffectSelect } from './SceneEffectSelect'
import { localeStrings } from './strings'
import { Trigger } from './Trigger'
import { Triggers } from './Triggers'

const { Navigator, Screen } = createStackNavigator<AutomationRoutes>()

/** Makes or changes the automation that `useCurrentAutomation` holds. */
export function AutomationsStack() {
  const theme = useTheme()
  const { add_a_trigger, trigger, choose_outcome_type, set_outcome_device, choose_a_scene } = localeStrings
  return (
    <Navigator screenOptions={getStackOptions(theme)}>
      <Screen name="Automation" component={Automation} />
      <Screen name="Name" component={Name} />
      <Screen name="Triggers" component={Triggers} options={{ title: add_a_trigger }} />
      <Screen name="Trigger" component={Trigger} options={{ title: trigger }} />
      <Screen name="Outcomes" component={Outcomes} options={{ title: choose_outcome_type }} />
      <Screen name="DeviceEffect" component={DeviceEffect} options={{ title: common.localeStrings.set_outcome }} />
      <Screen name="DeviceEffectSelect" component={DeviceEffectSelect} options={{ title: set_outcome_device }} />
      <Screen name="SceneEffectSelect" component={SceneEffectSelect} options={{ title: choose_a_scene }} />
    </Navigator>
  )
}
