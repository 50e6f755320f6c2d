import { Close } from '@habitra/icons'
import { drawEach, Typography, useTheme, VStack } from '@habitra/native-ui'
import { moveFocusOn } from '@habitra/utils'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { Suspense, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { View, type ScrollView } from 'react-native'
import { ADD_BUTTON, AddButton } from '../../components/AddButton'
import { PreventBackDialog } from '../../components/Dialogs'
import { useHeaderLeftButton, useHeaderTitle } from '../../components/HeaderOptions'
import { KeyboardScrollView } from '../../components/KeyboardScrollView'
import { DeviceGone, RetryScreen } from '../../components/MessageScreen'
import type { RouteParams } from '../../components/navigation'
import { LoadingScreen } from '../../components/SendingCover'
import { keepFocusBetween, useFABBottomTabInset } from '../../components/TabBar'
import { customFont } from '../../hooks/branding'
import { useEditedDevice } from '../../hooks/devices'
import { useDeviceEventsQuery } from '../../hooks/schedules'
import type { ScheduleEvent } from '../../utils/automations'
import { a11y, common } from '../../utils/strings'
import { AwayModeToggleButton } from './AwayModeToggleButton'
import { BaseScheduleCard } from './BaseScheduleCard'
import { subscribeToCreateSchedule, useOnAddSchedule } from './createScheduleEvent'
import { NoSchedules } from './NoSchedules'
import { sortSchedules } from './order'
import { ScheduleProvider } from './ScheduleContext'
import { localeStrings } from './strings'

/** All schedules of one device: the resident's own, each edited where it stands, and the community's presets. */
export function ScheduleList() {
  const { id } = useRoute<RouteProp<RouteParams, 'ScheduleList'>>().params
  const device = useEditedDevice(id)
  const { data: schedules, isError, isPaused, refetch } = useDeviceEventsQuery(id)
  useHeaderLeftButton({ icon: Close, 'aria-label': a11y.localeStrings.go_back_a11y_label })
  useHeaderTitle(common.localeStrings.schedules)
  if (device.isSuccess && !device.data) return <DeviceGone id={id} />
  if (!schedules && (isError || isPaused)) return <RetryScreen onRetry={() => void refetch()} />
  const loading = <LoadingScreen size={64} />
  // The cards wait for the code that swipes them.
  return <Suspense fallback={loading}>{schedules ? <Schedules schedules={schedules} /> : loading}</Suspense>
}

function Schedules({ schedules }: { schedules: readonly ScheduleEvent[] }) {
  const { colors, spacing } = useTheme()
  const { id, deviceType } = useRoute<RouteProp<RouteParams, 'ScheduleList'>>().params
  const { data: device } = useEditedDevice(id)
  const screen = useRef<View>(null)
  const page = useRef<ScrollView>(null)
  const { newCard, close } = useNewCard(() => page.current?.scrollTo({ x: 0, y: 0, animated: true }))
  const { unsaved, setUnsaved } = useUnsavedCards()
  const [openCards, setOpenCards] = useState(0)
  // Somebody else may delete a schedule whose card is being edited: it stays, and a save makes it anew.
  const deleted = unsaved
    .filter((schedule) => schedule !== undefined)
    .filter(({ id }) => !schedules.some((schedule) => schedule.id === id))
  const sorted = sortSchedules([...schedules, ...deleted])
  const own = sorted.filter((schedule) => !schedule.is_system_generated)
  const presets = sorted.filter((schedule) => schedule.is_system_generated)
  const hasOwn = own.length > 0 || (newCard !== undefined && device !== null)

  const closeCard = (schedule?: ScheduleEvent) => {
    if (!schedule) close()
    // Once the card has gone, the keyboard goes on from the add button.
    setTimeout(() => moveFocusOn(screen.current), 100)
  }
  const renderCard = (key: string, schedule?: ScheduleEvent) =>
    device && (
      <ScheduleProvider
        key={key}
        device={device}
        existingSchedule={schedule}
        templateSchedule={schedule ? undefined : newCard?.template}
      >
        <BaseScheduleCard
          device={device}
          existingSchedule={schedule}
          schedules={schedules}
          onClose={() => closeCard(schedule)}
          setUnsavedChanges={(hasUnsavedChanges) => setUnsaved(schedule, hasUnsavedChanges)}
          setOpen={(isOpen) => setOpenCards((count) => count + (isOpen ? 1 : -1))}
        />
      </ScheduleProvider>
    )
  const foot = useFABBottomTabInset() + ADD_BUTTON
  const addButton = (
    <AddButton
      aria-label={a11y.localeStrings.fab_create_schedule_label}
      onPress={useOnAddSchedule(schedules.filter((schedule) => presets.includes(schedule)))}
    />
  )
  const renderStored = (schedule: ScheduleEvent) => renderCard(String(schedule.id), schedule)
  return (
    <View ref={screen} style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <KeyboardScrollView
        ref={page}
        style={keepFocusBetween(0, foot)}
        contentContainerStyle={{ flexGrow: 1, gap: spacing.lg, paddingTop: spacing.xl, paddingHorizontal: spacing.md }}
      >
        {device && deviceType === 'thermostat' && <AwayModeToggleButton device={device} />}
        {hasOwn && (
          <Section title={localeStrings.my_shedules}>
            {newCard && renderCard(`new ${newCard.key}`)}
            {drawEach(own, renderStored)}
          </Section>
        )}
        {presets.length > 0 && (
          <Section title={localeStrings.community_preset}>{drawEach(presets, renderStored)}</Section>
        )}
        {hasOwn || presets.length > 0 ? (
          <View style={{ height: 200, marginHorizontal: -spacing.md }}>
            {/* Below the cards while one is open: floating it would cover a control. */}
            {openCards > 0 && <View style={{ height: foot }}>{addButton}</View>}
          </View>
        ) : (
          <NoSchedules />
        )}
      </KeyboardScrollView>
      {openCards === 0 && addButton}
      <PreventBackDialog
        hasUnsavedChanges={unsaved.length > 0}
        isOfUnit
        message={unsaved.length > 0 && unsaved[0] === undefined ? common.localeStrings.prevent_back_text : undefined}
        confirmText={localeStrings.prevent_back_confirm}
        cancelText={localeStrings.prevent_back_cancel}
      />
    </View>
  )
}

interface NewCard {
  key: number
  template?: ScheduleEvent
}

/** The card of the schedule that is being made, if any. A copy takes the place of what was begun before. */
function useNewCard(scrollToTop: () => void) {
  const [newCard, setNewCard] = useState<NewCard>()
  const open = useEffectEvent((template?: ScheduleEvent) => {
    if (template || !newCard) setNewCard({ key: (newCard?.key ?? 0) + 1, template })
    // Once the card stands in the list.
    setTimeout(scrollToTop, 100)
  })
  useEffect(() => subscribeToCreateSchedule((template) => open(template)), [])
  // A late reply closes its own card, not the copy that has taken its place.
  const close = () => setNewCard((current) => (current === newCard ? undefined : current))
  return { newCard, close }
}

/** The schedules whose cards have unsaved changes, the longest changed first; undefined is the new one. */
function useUnsavedCards() {
  const [unsaved, setAll] = useState<readonly (ScheduleEvent | undefined)[]>([])
  const setUnsaved = (schedule: ScheduleEvent | undefined, hasUnsavedChanges: boolean) =>
    setAll((held) => [...held.filter((each) => each?.id !== schedule?.id), ...(hasUnsavedChanges ? [schedule] : [])])
  return { unsaved, setUnsaved }
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const { spacing } = useTheme()
  return (
    <VStack>
      <Typography
        variation="semibold.caption.medium"
        role="heading"
        aria-level={2}
        style={{
          marginTop: spacing.xs,
          marginBottom: spacing.narrow,
          fontFamily: customFont('Rubik', '600'),
        }}
      >
        {title}
      </Typography>
      {children}
    </VStack>
  )
}
