import type { DeviceRecord } from '@habitra/device-kit'
import { TimePickerField } from '@habitra/forms'
import { ChevronDown, ChevronUp, ExclamationCircleSolid, Trash, TrashBold } from '@habitra/icons'
import {
  Banner,
  BannerIcon,
  Button,
  Chip,
  HStack,
  plainText,
  PressableOpacity,
  SwipeableRow,
  touchReach,
  Typography,
  useTheme,
  VStack,
  type SwipeableRowHandle,
} from '@habitra/native-ui'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState, type PropsWithChildren } from 'react'
import { Platform, View } from 'react-native'
import { useDialog } from '../../components/DialogQueue'
import { HBTRScheduleIcon } from '../../components/HBTRScheduleIcon'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { WeekdaySelect } from '../../components/WeekdaySelect'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import { logEvent, onDeleteScheduleEventData } from '../../utils/analytics'
import type { ScheduleEvent } from '../../utils/automations'
import { common } from '../../utils/strings'
import { ScheduleDeviceBadge } from './components/ScheduleDeviceBadge'
import { ScheduleOutcome } from './components/ScheduleOutcome'
import { emitCreateSchedule } from './createScheduleEvent'
import { getTimeText, hasSameContent, toDraft, toScheduleBody } from './draft'
import { getConflictingScheduleWarningTemp } from './order'
import { useSchedule } from './ScheduleContext'
import { localeStrings } from './strings'
import { getScheduleStatus, getStatusText } from './summary'
import { useScheduleRequests } from './useScheduleRequests'

interface BaseScheduleCardProps {
  device: DeviceRecord
  /** Absent for a new schedule. */
  existingSchedule?: ScheduleEvent
  /** All schedules of the device. */
  schedules: readonly ScheduleEvent[]
  /** The card is about to go: its schedule has been deleted, or a new one saved or given up. */
  onClose: () => void
  setUnsavedChanges: (hasUnsavedChanges: boolean) => void
  /** Whether the card shows its controls. */
  setOpen: (isOpen: boolean) => void
}

/** One schedule: what it does and when, and, opened, all that can be changed about it. */
export function BaseScheduleCard({ setUnsavedChanges, setOpen, ...props }: BaseScheduleCardProps) {
  const { device, existingSchedule, onClose } = props
  const { colors, rounding, shadows, spacing } = useTheme()
  const { hasUnsavedChanges } = useSchedule()
  const [isExpanded, setExpanded] = useState(!existingSchedule)
  const [isSliding, setSliding] = useState(false)
  const row = useRef<SwipeableRowHandle>(null)
  const requests = useScheduleRequests({ deviceId: device.id, scheduleId: existingSchedule?.id })
  const isBusy = requests.isSaving || requests.isDeleting
  const askToDelete = useAskToDelete()
  const { status, summary } = useSummary(props)

  const report = useEffectEvent(setUnsavedChanges)
  useEffect(() => {
    if (!hasUnsavedChanges) return
    report(true)
    return () => report(false)
  }, [hasUnsavedChanges])

  const reportOpen = useEffectEvent(setOpen)
  useEffect(() => {
    if (!isExpanded) return
    reportOpen(true)
    return () => reportOpen(false)
  }, [isExpanded])

  const remove = async () => {
    if (!existingSchedule) return onClose()
    const isRemoved = (await askToDelete()) && (await requests.remove())
    if (!isRemoved) return row.current?.close()
    logEvent(onDeleteScheduleEventData(existingSchedule.is_system_generated ?? false))
    onClose()
  }

  return (
    <View style={[shadows.bottomSheet, { borderRadius: rounding.xxl, marginBottom: spacing.md }]}>
      <SwipeableRow
        ref={row}
        enabled={!isSliding && !isBusy}
        onWillOpen={() => void remove()}
        rightBackdrop={
          <View
            style={{
              flex: 1,
              alignItems: 'flex-end',
              justifyContent: 'center',
              padding: spacing.md,
              borderRadius: rounding.xxl,
              backgroundColor: colors.error,
            }}
          >
            <TrashBold size={24} color="white" />
          </View>
        }
      >
        <CardGround name={`${status.text}, ${summary}`} takesFocus={!existingSchedule}>
          <Head {...props} isExpanded={isExpanded} onToggle={() => setExpanded(!isExpanded)} />
          {isExpanded && <Editor {...props} requests={requests} onSlide={setSliding} onDelete={remove} />}
        </CardGround>
      </SwipeableRow>
    </View>
  )
}

interface CardGroundProps extends PropsWithChildren {
  name: string
  /** In the browser the keyboard goes on from here. */
  takesFocus: boolean
}

function CardGround({ name, takesFocus, children }: CardGroundProps) {
  const { colors, rounding, spacing } = useTheme()
  const ground = useRef<View>(null)
  const isWaiting = useRef(takesFocus)
  // The sheet on which the card was asked for may still cover it.
  const isOnTop = useIsFocused()
  useEffect(() => {
    if (!isOnTop || !isWaiting.current || Platform.OS !== 'web') return
    isWaiting.current = false
    ground.current?.focus()
  }, [isOnTop])
  return (
    <View
      ref={ground}
      role="group"
      aria-label={name}
      tabIndex={takesFocus ? -1 : undefined}
      style={{ padding: spacing.md, borderRadius: rounding.xxl, backgroundColor: colors.backgroundRaised }}
    >
      {children}
    </View>
  )
}

function useAskToDelete() {
  const { confirm } = useDialog()
  const { unavailableOffline } = useOfflineBannerContext()
  const ask = () =>
    confirm({
      title: common.localeStrings.delete_schedule,
      description: localeStrings.delete_schedule_confirm_message,
      confirmText: localeStrings.delete_schedule_confirm_confirm,
      cancelText: common.localeStrings.cancel,
    })
  return async () => (await unavailableOffline(ask)) === true
}

/** Above the editor: the outcome and the days as they are stored, and the time as it is being edited. */
function useSummary({ device, existingSchedule }: Pick<BaseScheduleCardProps, 'device' | 'existingSchedule'>) {
  const temperatureScale = useTemperatureScale()
  const { scheduleData, savedSchedule = scheduleData } = useSchedule()
  const isEmptied = !scheduleData.time_cause.repeat_on.length
  const days = existingSchedule && !isEmptied ? savedSchedule.time_cause.repeat_on : undefined
  return {
    status: getScheduleStatus(device.type, savedSchedule, temperatureScale),
    summary: getStatusText(scheduleData, days),
  }
}

interface HeadProps extends Pick<BaseScheduleCardProps, 'device' | 'existingSchedule'> {
  isExpanded: boolean
  onToggle: () => void
}

function Head({ device, existingSchedule, isExpanded, onToggle }: HeadProps) {
  const { colors, spacing } = useTheme()
  const { scheduleData, savedSchedule = scheduleData, hasUnsavedChanges } = useSchedule()
  const { status, summary } = useSummary({ device, existingSchedule })
  const { type, paused: isAwayModeOn = false } = device
  const Chevron = isExpanded ? ChevronUp : ChevronDown
  const { hide_schedule, show_schedule, draft, formatString } = localeStrings
  return (
    <HStack align="center" justify="space-between">
      <VStack aria-disabled={isAwayModeOn} style={{ flexShrink: 1 }}>
        {scheduleData.is_system_generated && (
          <HStack align="center" style={{ marginBottom: spacing.sm }}>
            <HBTRScheduleIcon />
            <Typography variation="semibold.body.medium" style={{ flexShrink: 1, paddingLeft: spacing.xs }}>
              {scheduleData.name}
            </Typography>
          </HStack>
        )}
        <HStack align="center">
          <ScheduleDeviceBadge deviceType={type} schedule={savedSchedule} isAwayModeOn={isAwayModeOn} />
          <Typography
            {...plainText}
            variation="semibold.caps.large"
            color={isAwayModeOn ? 'disabledLight' : status.color}
            style={{ flexShrink: 1 }}
          >
            {status.text}
          </Typography>
          {existingSchedule && hasUnsavedChanges && (
            <Chip
              style={{
                marginLeft: spacing.sm,
                borderColor: 'transparent',
                backgroundColor: colors.warningMutedBackground,
                opacity: isAwayModeOn ? 0.5 : 1,
              }}
              textStyle={{ color: colors.warningText }}
            >
              {draft}
            </Chip>
          )}
        </HStack>
        <Typography
          variation="regular.caption.large"
          color={isAwayModeOn ? 'disabledLight' : 'textPrimary'}
          style={{ paddingTop: spacing.xs }}
        >
          {summary}
        </Typography>
      </VStack>
      <PressableOpacity
        role="button"
        aria-expanded={isExpanded}
        aria-label={formatString(isExpanded ? hide_schedule : show_schedule, `${status.text}, ${summary}`)}
        onPress={onToggle}
        style={touchReach(12)}
      >
        <Chevron size={24} color={colors.textPrimary} />
      </PressableOpacity>
    </HStack>
  )
}

interface EditorProps extends Omit<BaseScheduleCardProps, 'setUnsavedChanges' | 'setOpen'> {
  requests: ReturnType<typeof useScheduleRequests>
  onSlide: (isSliding: boolean) => void
  onDelete: () => Promise<void>
}

function Editor({ device, existingSchedule, schedules, onClose, requests, onSlide, onDelete }: EditorProps) {
  const { colors, spacing } = useTheme()
  const { unavailableOffline } = useOfflineBannerContext()
  const { scheduleData, hasUnsavedChanges, mergeInto, setRepeatOn, setTime } = useSchedule()
  const { isSaving, isDeleting, save } = requests
  const isPreset = scheduleData.is_system_generated
  // What is changed while a request runs would count as saved.
  const isLocked = isSaving || isDeleting
  const { time, repeat_on } = scheduleData.time_cause
  const getWarning = useConflictWarning(existingSchedule !== undefined)
  const warning = getWarning(schedules)
  // Each save needs a new body: the name in the body tells when it was made.
  const getBody = () => toScheduleBody(scheduleData, device.id)

  const saveBody = async () => {
    const body = getBody()
    if (!body) return
    const change = (stored?: ScheduleEvent) => (stored && toScheduleBody(mergeInto(stored), device.id)) ?? body
    const isTaken = (latest: readonly ScheduleEvent[]) => getWarning(latest) !== undefined
    if ((await save(change, isTaken)) && !existingSchedule) onClose()
  }
  return (
    <VStack spacing={spacing.md} style={{ paddingTop: spacing.xl }}>
      <ScheduleOutcome device={device} disabled={isLocked} onSlide={onSlide} />
      <WeekdaySelect
        label={common.localeStrings.schedule}
        selected={repeat_on}
        onChangeSelected={setRepeatOn}
        disabled={isPreset || isLocked}
        textStyle={{ fontSize: 14, color: colors.primary }}
      />
      <TimePickerField
        label={common.localeStrings.time}
        value={time}
        onChange={setTime}
        disabled={isPreset || isLocked}
        required={time !== undefined && !getTimeText(scheduleData)}
        requiredText={localeStrings.incomplete_time}
      />
      {warning && (
        <Banner
          color="warning"
          border={false}
          leftDetail={<BannerIcon icon={ExclamationCircleSolid} />}
          style={{ minHeight: 100 }}
        >
          {warning}
        </Banner>
      )}
      <VStack spacing={spacing.md}>
        {isPreset ? (
          <CopyButton schedule={existingSchedule} disabled={isLocked} />
        ) : (
          <Button
            size="small"
            isLoading={isSaving}
            disabled={!getBody() || isLocked || Boolean(warning) || (existingSchedule && !hasUnsavedChanges)}
            onPress={() => unavailableOffline(saveBody)}
          >
            {localeStrings.save_changes}
          </Button>
        )}
        <Button
          variation="plain"
          size="x-small"
          color="destructive"
          iconLeft={Trash}
          isLoading={isDeleting}
          disabled={isLocked}
          onPress={() => onDelete()}
        >
          {common.localeStrings.delete_schedule}
        </Button>
      </VStack>
    </VStack>
  )
}

/** Warns of other schedules at the chosen time. Days on which this one already runs at that time may stay. */
function useConflictWarning(isStored: boolean) {
  const { scheduleData, savedSchedule, sent } = useSchedule()
  const { time, repeat_on } = scheduleData.time_cause
  return (schedules: readonly ScheduleEvent[]) => {
    if (!time) return undefined
    // A schedule like the one last sent comes from a save whose reply got lost: the next save changes it.
    const others = schedules.filter((schedule) => !sent || !hasSameContent(toDraft(schedule), sent))
    const isTimeKept = isStored && savedSchedule && getTimeText(savedSchedule) === getTimeText(scheduleData)
    const kept = isTimeKept ? savedSchedule.time_cause.repeat_on : []
    const changed = repeat_on.filter((day) => !kept.includes(day))
    return getConflictingScheduleWarningTemp({ schedules: others, id: scheduleData.id, repeat_on: changed, time })
  }
}

function CopyButton({ schedule, disabled }: { schedule?: ScheduleEvent; disabled: boolean }) {
  const { confirm } = useDialog()
  const copy = async () => {
    const { save_custom_schedule, copy_presets_schedule } = localeStrings
    const isConfirmed = await confirm({
      title: save_custom_schedule,
      description: copy_presets_schedule,
      confirmText: save_custom_schedule,
      cancelText: common.localeStrings.cancel,
    })
    if (isConfirmed && schedule) emitCreateSchedule({ ...schedule, is_system_generated: false })
  }
  return (
    <Button size="small" disabled={disabled} onPress={() => copy()}>
      {localeStrings.save_custom_schedule}
    </Button>
  )
}
