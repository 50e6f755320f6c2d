import { getDeviceAttribute, type DeviceRecord } from '@habitra/device-kit'
import { useModalState } from '@habitra/hooks'
import { Check } from '@habitra/icons'
import { Typography, useTheme, VStack } from '@habitra/native-ui'
import { isEqual } from '@habitra/utils'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { DeviceOutcomePicker } from '../../components/DeviceOutcomes'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { useHeaderRightButton } from '../../components/HeaderOptions'
import { DeviceGone } from '../../components/MessageScreen'
import type { RouteParams } from '../../components/navigation'
import { useSafeContent } from '../../components/SafeSpace'
import { useAwayMode, useSetAwayMode } from '../../hooks/awayMode'
import { useEditedDevice } from '../../hooks/devices'
import { logEvent } from '../../utils/analytics'
import { convertUpdateToList, getAwayModeValuesUpdate, getInitialValues } from '../../utils/awayMode'
import { useErrorBanner } from '../../utils/banners'
import { toOutcomeDevice } from '../../utils/deviceOutcomes'
import { common } from '../../utils/strings'
import { AwayModeConfigurationModal } from './AwayModeConfigurationModal'
import { logAwayModeEditAbandonedEventData, logAwayModeEditCompletedEventData } from './events'
import { localeStrings } from './strings'

/** Chooses what the home's thermostats do while away mode is on. */
export function AwayModeSettings() {
  const { colors, spacing } = useTheme()
  const { deviceId } = useRoute<RouteProp<RouteParams, 'AwayModeSettings'>>().params
  const { data: thermostat, isSuccess } = useEditedDevice(deviceId)
  const { isLoading } = useAwayMode()
  const content = useSafeContent({ padding: spacing.md })
  if (isSuccess && !thermostat) return <DeviceGone id={deviceId} />
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={content}>
      {thermostat && !isLoading && <Editor thermostat={thermostat} />}
    </ScrollView>
  )
}

function Editor({ thermostat }: { thermostat: DeviceRecord }) {
  const { spacing } = useTheme()
  const { data: awayMode, configured } = useAwayMode()
  const { mutateAsync: setAwayMode, isPending } = useSetAwayMode()
  const { showError, withdrawError } = useErrorBanner('away-mode-settings')
  const guard = useRef<PreventBackHandle>(null)
  const dialog = useModalState()
  const isSaved = useRef(false)

  const [initialValues] = useState(() => getInitialValues({ awayMode, thermostatData: thermostat }))
  const [values, setValues] = useState(initialValues)

  const save = async () => {
    withdrawError()
    const reports = (name: string) => getDeviceAttribute(name, thermostat.attributes) !== undefined
    const update = getAwayModeValuesUpdate({
      update: values,
      isCoolingSetpointPresent: reports('cooling_setpoint'),
      isHeatingSetpointPresent: reports('heating_setpoint'),
    })
    try {
      await setAwayMode({ settings: convertUpdateToList(update) })
    } catch {
      showError()
      return
    }
    isSaved.current = true
    if (!configured) logEvent(logAwayModeEditCompletedEventData)
    guard.current?.leave()
  }

  useHeaderRightButton({
    icon: Check,
    'aria-label': localeStrings.save_away_mode_settings,
    disabled: isPending,
    onPress: () => (awayMode?.dismissedAwayModeConfigurationModal ? save() : dialog.onOpen()),
  })

  const onLeave = useEffectEvent(() => {
    if (!configured && !isSaved.current) logEvent(logAwayModeEditAbandonedEventData)
  })
  useEffect(() => () => onLeave(), [])

  return (
    <VStack spacing={spacing.xl}>
      <Typography>{localeStrings.away_mode_explanation}</Typography>
      <DeviceOutcomePicker
        deviceType="thermostat"
        device={toOutcomeDevice(thermostat, values)}
        value={values}
        onChange={(name, state) => setValues((held) => ({ ...held, [name]: state }))}
      />
      <PreventBackDialog
        ref={guard}
        hasUnsavedChanges={!isEqual(values, initialValues)}
        title={localeStrings.discard_changes}
        message={localeStrings.away_mode_prevent_back}
        cancelText={common.localeStrings.cancel}
        confirmText={localeStrings.discard}
      />
      <AwayModeConfigurationModal visible={dialog.visible} onClose={dialog.onClose} onSave={save} />
    </VStack>
  )
}
