/*
 * Registers the screens of the automation editor in one stack and gives them their titles. The
 * screens hand a chosen device on through route params, and share the draft itself through
 * useCurrentAutomation. Automation and Name have no title here because they set their own headers.
 */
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

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type each time, and React would remount its screens.
 */
const { Navigator, drawScreens } = createStackNavigator<AutomationRoutes>()

/** Makes or changes the automation that `useCurrentAutomation` holds. */
export function AutomationsStack() {
  const theme = useTheme()
  // Read during the render, not when the module loads.
  const { add_a_trigger, trigger, choose_outcome_type, set_outcome_device, choose_a_scene } = localeStrings
  return (
    <Navigator screenOptions={getStackOptions(theme)}>
      {drawScreens({
        Automation: { component: Automation },
        Name: { component: Name },
        Triggers: { title: add_a_trigger, component: Triggers },
        Trigger: { title: trigger, component: Trigger },
        Outcomes: { title: choose_outcome_type, component: Outcomes },
        DeviceEffect: { title: common.localeStrings.set_outcome, component: DeviceEffect },
        DeviceEffectSelect: { title: set_outcome_device, component: DeviceEffectSelect },
        SceneEffectSelect: { title: choose_a_scene, component: SceneEffectSelect },
      })}
    </Navigator>
  )
}
