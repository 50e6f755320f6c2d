import type { ComponentType } from 'react'
import type { createStackNavigator, StackOptions, SupportRoutes, TroubleshootRoutes } from '../../components/navigation'
import { common } from '../../utils/strings'
import { DeviceTest } from './DeviceTest'
import { DeviceTroubleshootList } from './DeviceTroubleshootList'
import { CantFixError, LockJammedError, LowBatteryError } from './errors'
import { HubBoxSyncScreen } from './HubBoxSync'
import { HubManualReboot } from './HubManualReboot'
import { HubRebootScreen } from './HubReboot'
import { LockPowerCycleTroubleshootScreen } from './LockPowerCycle'
import { LockStatusTestScreen } from './LockStatusTest'
import { HubSuccess, LockTroubleshootSuccessScreen } from './successes'
import { ContactSubmitted } from './Support/ContactSubmitted'
import { ContactSupport } from './Support/ContactSupport'

interface TroubleshootScreen extends StackOptions {
  component: ComponentType
}

function getScreens(): Record<keyof TroubleshootRoutes, TroubleshootScreen> {
  const title = common.localeStrings.help_button_support
  return {
    TroubleshootDeviceList: { component: DeviceTroubleshootList },
    TroubleshootHubReboot: { component: HubRebootScreen },
    TroubleshootHubManualReboot: { component: HubManualReboot },
    TroubleshootHubSuccess: { headerShown: false, component: HubSuccess },
    TroubleshootHubBoxSync: { component: HubBoxSyncScreen },
    TroubleshootLowBatteryError: { component: LowBatteryError },
    TroubleshootLockJammedError: { component: LockJammedError },
    TroubleshootCantFixError: { component: CantFixError },
    TroubleshootContactSupport: { title, component: ContactSupport },
    TroubleshootContactSubmitted: { title, component: ContactSubmitted },
    TroubleshootLockStatusTest: { component: LockStatusTestScreen },
    TroubleshootLockControlsTest: { component: DeviceTest },
    TroubleshootLockSoundTest: { component: DeviceTest },
    TroubleshootLockPhysicalTest: { component: DeviceTest },
    TroubleshootLockRebootTest: { component: DeviceTest },
    TroubleshootLockPowerCycle: { component: LockPowerCycleTroubleshootScreen },
    LockTroubleshootSuccess: { component: LockTroubleshootSuccessScreen },
    TroubleshootThermostatBatteryTest: { component: DeviceTest },
    TroubleshootThermostatPhysicalTest: { component: DeviceTest },
    TroubleshootThermostatRebootTest: { component: DeviceTest },
    TroubleshootSensorPhysicalTest: { component: DeviceTest },
    TroubleshootSensorRebootTest: { component: DeviceTest },
    TroubleshootSensorBatteryTest: { component: DeviceTest },
  }
}

type SupportStack = ReturnType<typeof createStackNavigator<SupportRoutes>>

/** The screens of guided troubleshooting, for the stack around them. */
export const DeviceTroubleshootStack = ({ Screen }: Pick<SupportStack, 'Screen'>) =>
  Object.entries(getScreens()).map(([name, { component, ...options }]) => (
    <Screen
      key={name}
      name={name as keyof TroubleshootRoutes}
      component={component}
      options={{ title: common.localeStrings.troubleshooting, ...options }}
    />
  ))
