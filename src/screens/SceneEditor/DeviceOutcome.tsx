import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { OutcomePage } from '../../components/EditorPage'
import type { SceneRoutes, StackNavigation } from '../../components/navigation'
import { useScene } from '../../components/Scenes'
import { useCheckForCoolingSetpoint, useDeviceOutcomePickerState } from '../../hooks/deviceOutcomes'
import { logEvent } from '../../utils/analytics'
import { getInitialDeviceOutcomeAttributes } from '../../utils/deviceOutcomes'
import { common } from '../../utils/strings'
import { outcomeSet } from './events'
import { localeStrings } from './strings'

/** Sets what the scene makes of one device. */
export function DeviceOutcome() {
  const { popToTop, reset } = useNavigation<StackNavigation<SceneRoutes>>()
  const { device, attributes: stored } = useRoute<RouteProp<SceneRoutes, 'DeviceOutcome'>>().params
  const { scene, isInWizardMode, setWizardMode, addDeviceOutcome } = useScene()
  const hasCoolingSetpoint = useCheckForCoolingSetpoint(device.id)
  const { attributes, handleChange } = useDeviceOutcomePickerState(
    Object.keys(stored).length > 0
      ? stored
      : getInitialDeviceOutcomeAttributes(device.type, hasCoolingSetpoint, device),
  )

  const finish = () => {
    logEvent(outcomeSet)
    setWizardMode(false)
    addDeviceOutcome(device, attributes)
    if (isInWizardMode) reset({ index: 0, routes: [{ name: 'ScenePage' }] })
    else popToTop()
  }
  return (
    <OutcomePage
      prompt={common.localeStrings.formatString(localeStrings.device_outcome_prompt, device.name, scene.name)}
      device={device}
      attributes={attributes}
      handleChange={handleChange}
      onDone={finish}
    />
  )
}
