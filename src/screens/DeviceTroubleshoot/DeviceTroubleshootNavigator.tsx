import type { createStackNavigator, SupportRoutes, TroubleshootRoutes } from '../../components/navigation'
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

type SupportStack = ReturnType<typeof createStackNavigator<SupportRoutes>>

/** The screens of guided troubleshooting, for the stack around them. */
export function DeviceTroubleshootStack({ drawScreens }: Pick<SupportStack, 'drawScreens'>) {
  const title = common.localeStrings.help_button_support
  const step = { title: common.localeStrings.troubleshooting }
  return drawScreens<TroubleshootRoutes>({
    TroubleshootDeviceList: { ...step, component: DeviceTroubleshootList },
    TroubleshootHubReboot: { ...step, component: HubRebootScreen },
    TroubleshootHubManualReboot: { ...step, component: HubManualReboot },
    TroubleshootHubSuccess: { ...step, headerShown: false, component: HubSuccess },
    TroubleshootHubBoxSync: { ...step, component: HubBoxSyncScreen },
    TroubleshootLowBatteryError: { ...step, component: LowBatteryError },
    TroubleshootLockJammedError: { ...step, component: LockJammedError },
    TroubleshootCantFixError: { ...step, component: CantFixError },
    TroubleshootContactSupport: { title, component: ContactSupport },
    TroubleshootContactSubmitted: { title, component: ContactSubmitted },
    TroubleshootLockStatusTest: { ...step, component: LockStatusTestScreen },
    TroubleshootLockControlsTest: { ...step, component: DeviceTest },
    TroubleshootLockSoundTest: { ...step, component: DeviceTest },
    TroubleshootLockPhysicalTest: { ...step, component: DeviceTest },
    TroubleshootLockRebootTest: { ...step, component: DeviceTest },
    TroubleshootLockPowerCycle: { ...step, component: LockPowerCycleTroubleshootScreen },
    LockTroubleshootSuccess: { ...step, component: LockTroubleshootSuccessScreen },
    TroubleshootThermostatBatteryTest: { ...step, component: DeviceTest },
    TroubleshootThermostatPhysicalTest: { ...step, component: DeviceTest },
    TroubleshootThermostatRebootTest: { ...step, component: DeviceTest },
    TroubleshootSensorPhysicalTest: { ...step, component: DeviceTest },
    TroubleshootSensorRebootTest: { ...step, component: DeviceTest },
    TroubleshootSensorBatteryTest: { ...step, component: DeviceTest },
  })
}
