/*
 * Lets a resident edit a thermostat's brightness levels, display timeout and temperature scale, as
 * far as the device offers them. The device record supplies the current values and the
 * configuration parameters decide which controls appear and their ranges. Submitting runs from the
 * header button through an offline check and, for most displays, a confirmation, then logs the
 * changes and sends the edit. The state of that update flows back down to drive the progress bar,
 * lock the controls and switch the warning about unsaved changes.
 */
import type { DeviceRecord } from '@habitra/device-kit'
import {
  Form,
  FormRadioGroup,
  Slider,
  useFieldBinding,
  useFormDirty,
  useSetFieldTouched,
  useSubmitForm,
} from '@habitra/forms'
import { Check } from '@habitra/icons'
import { Skeleton, Typography, useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState, type ReactNode, type Ref } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { number, object, string } from 'yup'
import { useDialog } from '../../components/DialogQueue'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { useHeaderRightButton } from '../../components/HeaderOptions'
import type { DeviceSettingsRoutes } from '../../components/navigation'
import { DeviceGone, MessageScreen, RetryScreen } from '../../components/MessageScreen'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useSafeContent } from '../../components/SafeSpace'
import { StartCover } from '../../components/SendingCover'
import { useDeviceConfigurationParametersQuery } from '../../hooks/deviceSettings'
import { useEditedDevice } from '../../hooks/devices'
import { useEdits } from '../../hooks/useEdits'
import { useFreshStart } from '../../hooks/useFreshStart'
import { ConfigurationType, type DeviceConfigurationParameter } from '../../utils/deviceSettings'
import { common } from '../../utils/strings'
import { logDeviceSettingsEvents } from './events'
import {
  displayLevels,
  getMaxOption,
  getMinOption,
  getParameterValues,
  getSettingsValues,
  type DisplayLevel,
  type ThermostatDisplaySettings,
} from './settings'
import { localeStrings } from './strings'
import { ThermostatSettingsProgress } from './ThermostatSettingsProgress'
import { useSettingsUpdate, type ThermostatSettingsUpdatingState } from './useSettingsUpdate'

/** A thermostat's own display, as far as it can be set. */
export function ThermostatSettings() {
  const { deviceId, deviceModel } = useRoute<RouteProp<DeviceSettingsRoutes, 'ThermostatSettings'>>().params
  // `useFreshStart` has to hear of every read, also when the record is unchanged.
  const device = useEditedDevice(deviceId, { notifyOnChangeProps: undefined })
  const { record, isReady } = useFreshStart(device)
  // A paused query is one that waits for the network, so without parameters it is treated below
  // like a failed one.
  const { data: parameters, isError, isPaused, refetch } = useDeviceConfigurationParametersQuery(deviceId)
  // Held here, above the keyed form, so that the update's state outlives a remount of the form.
  // Once an answer arrives the record is read again.
  const update = useSettingsUpdate({ deviceId, deviceModel, onAnswer: () => void device.refetch() })

  if (device.isSuccess && !device.data) return <DeviceGone id={deviceId} />
  // Parameters that are already there stay in use even if a later read fails; the retry screen is
  // only for having none.
  if (!parameters && (isError || isPaused)) return <RetryScreen onRetry={() => void refetch()} />
  if (!record || !parameters) return <ThermostatSettingsSkeleton />
  // Parameters may exist without being among those this screen can edit. With none of its settings
  // offered, the form would be empty.
  if (!Object.values(getParameterValues(parameters)).some(Boolean)) {
    return <MessageScreen text={localeStrings.no_settings} hasOpened />
  }
  // The key turns from "false" to "true" when the start is ready, which remounts the form so that
  // it takes its initial values from the record of that moment. Without the key it would keep the
  // values it first mounted with.
  return (
    <StartCover isReady={isReady}>
      <Settings key={String(isReady)} device={record} parameters={parameters} update={update} />
    </StartCover>
  )
}

interface SettingsProps {
  device: DeviceRecord
  parameters: DeviceConfigurationParameter[]
  update: ReturnType<typeof useSettingsUpdate>
}

function Settings({ device, parameters, update }: SettingsProps) {
  const { colors } = useTheme()
  // Taken once per mount. A record that is read again while the resident is editing therefore
  // doesn't move the values that changes are measured against.
  const [initialValues] = useState(() => getSettingsValues(device, parameters))
  const toEdit = useEdits(initialValues)
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <ThermostatSettingsProgress state={update.state} />
      <Form
        initialValues={initialValues}
        validationSchema={createSchema()}
        onSubmit={(values: ThermostatDisplaySettings) => {
          // The log compares with the same initial values as the edit, so a setting put back to
          // where it started isn't logged as changed.
          logDeviceSettingsEvents({ values, initialValues })
          update.send({ edit: toEdit(values), parameters })
        }}
      >
        <ThermostatSettingsForm parameters={parameters} updatingState={update.state} guard={update.guard} />
      </Form>
    </View>
  )
}

/**
 * The two brightness fields depend on each other: with the active display at 40, an inactive level
 * of 40 passes and 41 fails. A thermostat that offers no active level leaves the inactive one
 * without this limit. No field is required, since settings that aren't offered have no value.
 * Being called on render, it takes the messages from the strings as they are then.
 */
const createSchema = () =>
  object({
    activeDisplayBrightness: number().min(10, localeStrings.display_validation_min),
    inactiveDisplayBrightness: number().when('activeDisplayBrightness', ([active], schema) =>
      typeof active === 'number' ? schema.max(active, localeStrings.display_validation_max) : schema,
    ),
    displayTimeout: number(),
    temperatureScale: string(),
  })

interface FormProps {
  parameters: DeviceConfigurationParameter[]
  updatingState: ThermostatSettingsUpdatingState
  /**
   * Comes from the update hook and is attached to the leave dialog, which gives the hook a handle
   * on that dialog.
   */
  guard: Ref<PreventBackHandle>
}

function ThermostatSettingsForm({ parameters, updatingState, guard }: FormProps) {
  const { colors, spacing } = useTheme()
  const { width } = useWindowDimensions()
  const hasChanged = useFormDirty()
  const submit = useSubmitOnceConfirmed(parameters)
  const offered = getParameterValues(parameters)
  // The controls lock only while an update is in progress. The submit button stays off in every
  // state but "none", so also while the finished update is still being shown, and the leave
  // warning is likewise limited to "none".
  const isUpdating = updatingState === 'in_progress'
  const disabled = updatingState !== 'none' || !hasChanged
  const label = common.localeStrings.submit
  const tintColor = disabled ? colors.gray400 : colors.primary
  useHeaderRightButton({ 'aria-label': label, icon: Check, tintColor, disabled, onPress: submit, hitSlop: 12 })

  // The sliders follow the key order of `displayLevels`. A level without a parameter adds nothing,
  // so an empty list means that the whole group, title included, can be left out.
  const levels = (Object.keys(displayLevels) as DisplayLevel[]).flatMap((name) => {
    const parameter = offered[name]
    return parameter ? <LevelSlider key={name} name={name} parameter={parameter} disabled={isUpdating} /> : []
  })
  return (
    <ScrollView
      contentContainerStyle={useSafeContent({
        paddingVertical: spacing.md,
        paddingHorizontal: spacing.md,
        gap: spacing.xl,
      })}
    >
      {levels.length > 0 && <Group title={localeStrings.thermostat_display_label}>{levels}</Group>}
      {offered.temperatureScale && (
        <Group title={localeStrings.temperature_scale}>
          <FormRadioGroup
            name="temperatureScale"
            aria-label={localeStrings.temperature_scale}
            radioType="horizontalCard"
            radioWidth={(width - 56) / 2}
            disabled={isUpdating}
            items={[
              { label: '°C', value: 'Celsius' },
              { label: '°F', value: 'Fahrenheit' },
            ]}
          />
        </Group>
      )}
      <PreventBackDialog
        ref={guard}
        hasUnsavedChanges={hasChanged && updatingState === 'none'}
        isOfUnit
        message={localeStrings.device_settings_prevent_back}
      />
    </ScrollView>
  )
}

/** Asks first, since applying a display's settings may restart the hub. */
function useSubmitOnceConfirmed(parameters: DeviceConfigurationParameter[]) {
  const submit = useSubmitForm()
  const { confirm } = useDialog()
  const { unavailableOffline } = useOfflineBannerContext()
  // A thermostat with this parameter takes only a new scale and skips the question; the other
  // scale parameter, `DisplayScale`, doesn't count here.
  const isScaleOnly = parameters.some(({ name }) => name === ConfigurationType.TemperatureScale)
  const ask = () =>
    confirm({
      title: localeStrings.apply_settings_title,
      description: localeStrings.apply_settings_description,
      confirmText: localeStrings.save_and_apply_settings,
      cancelText: common.localeStrings.cancel,
    })
  return () =>
    unavailableOffline(async () => {
      // The order matters: the dialog opens only if the scale isn't all there is, and a declined
      // question ends here with the form still unsent and its changes kept.
      if (isScaleOnly || (await ask())) await submit()
    })
}

/**
 * Put directly after the number on the slider, so a timeout of 5 reads "5m".
 */
const unitOf: Record<DisplayLevel, string> = {
  activeDisplayBrightness: '%',
  inactiveDisplayBrightness: '%',
  displayTimeout: 'm',
}

interface LevelProps {
  name: DisplayLevel
  parameter: DeviceConfigurationParameter
  disabled: boolean
}

function LevelSlider({ name, parameter, disabled: isDisabled }: LevelProps) {
  const { spacing } = useTheme()
  // The fallback of 0 is only for display and isn't written to the form.
  const { value = 0, setValue, error, disabled } = useFieldBinding<number>({ name, disabled: isDisabled })
  const setInactiveTouched = useSetFieldTouched('inactiveDisplayBrightness')
  // Lowering the active level can make the inactive one invalid without anyone touching it. With
  // inactive at 50, moving active from 60 to 30 breaks the rule, and marking the other field as
  // touched lets its message appear.
  const change = (level: number) => {
    setValue(level)
    // The idle display must not be brighter than the active display: its slider shows that error at once.
    if (name === 'activeDisplayBrightness') setInactiveTouched(true)
  }
  // These are the first and last options, not a computed least and most, so the range is right
  // only for options in ascending order.
  const [min, max] = [getMinOption(parameter), getMaxOption(parameter)]
  const { active_display_brightness, inactive_display_brightness, display_timeout } = localeStrings
  // Only the timeout spells out its range: options running from 5 to 60 give "(5-60 min)" after
  // the label.
  const labels: Record<DisplayLevel, string> = {
    activeDisplayBrightness: active_display_brightness,
    inactiveDisplayBrightness: inactive_display_brightness,
    displayTimeout: `${display_timeout} (${min}-${max} min)`,
  }
  return (
    <View>
      <Slider
        look="channel"
        assistiveText={labels[name]}
        value={value}
        min={min}
        max={max}
        disabled={disabled}
        onValueChange={change}
        formatValue={(shown) => `${shown}${unitOf[name]}`}
      />
      {error ? (
        <Typography
          role="alert"
          variation="regular.caption.large"
          color="errorText"
          style={{ marginTop: spacing.xs, marginHorizontal: spacing.md }}
        >
          {error}
        </Typography>
      ) : null}
    </View>
  )
}

/**
 * The title is announced as a second-level heading, so a screen reader can jump between the
 * groups.
 */
function Group({ title, children }: { title: string; children: ReactNode }) {
  const { spacing } = useTheme()
  return (
    <View style={{ gap: spacing.md }}>
      <Typography variation="semibold.title.five" aria-level={2}>
        {title}
      </Typography>
      {children}
    </View>
  )
}

/**
 * Mirrors the form at its fullest, three levels and a pair of scale cards, so that little moves
 * when the real controls arrive.
 */
function ThermostatSettingsSkeleton() {
  const { colors, spacing } = useTheme()
  const bar = { height: 20, borderRadius: 10 }
  return (
    <View style={{ flex: 1, padding: spacing.md, gap: 32, backgroundColor: colors.pageBackground }}>
      <View style={{ gap: 24 }}>
        <Skeleton width={150} height={20} />
        {[0, 1, 2].map((row) => (
          <View key={row} style={{ gap: spacing.xs }}>
            <Skeleton width="100%" height={20} />
            <View style={{ flexDirection: 'row', gap: 40 }}>
              <Skeleton style={[bar, { flex: 5 }]} />
              <Skeleton style={[bar, { flex: 1 }]} />
            </View>
          </View>
        ))}
      </View>
      <View style={{ gap: spacing.md }}>
        <Skeleton width={150} height={20} />
        <View style={{ flexDirection: 'row', gap: spacing.md }}>
          <Skeleton height={40} style={{ flex: 1 }} />
          <Skeleton height={40} style={{ flex: 1 }} />
        </View>
      </View>
    </View>
  )
}
