import { ActivityIndicator, AlertDialog, plainText, Typography, useTheme, WhileLoading } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import { getPhoneSystem } from '@habitra/utils'
import { usePreventRemove, useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useHeaderOptions } from '../../../components/HeaderOptions'
import type { RouteParams } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useTimedOut } from '../../../hooks/useTimedOut'
import { useReaderStart } from '../../../utils/screenReader'
import { a11y } from '../../../utils/strings'
import { useIsUnitLeft } from '../../../utils/units'
import type { SecuritySystemStatus } from '../api'
import { useIsSecurityChanging, useSecurityCommand, useSecuritySystem, useWithClosedDoor } from '../queries'
import { SecurityHeader } from './SecurityHeader'
import { SecurityHomeAction } from './SecurityHomeAction'
import { localeStrings, type english } from './strings'
import { TriggeredEvent } from './TriggeredEvent'

const looks: Record<
  SecuritySystemStatus,
  { background: ThemeColor; ring: [light: ThemeColor, dark: ThemeColor]; headline: keyof typeof english }
> = {
  armed: { background: 'success500', ring: ['success500', 'success300'], headline: 'home_armed' },
  disarmed: { background: 'gray500', ring: ['gray600', 'gray300'], headline: 'home_disarmed' },
  triggered: { background: 'error500', ring: ['error500', 'error300'], headline: 'security_triggered_alert' },
}

/** How the home is secured, in a colour to see from afar, with one large button to change it. */
export function SecurityAlert() {
  const { colors } = useTheme()
  const { top, bottom } = useSafeAreaInsets()
  const { params } = useRoute<RouteProp<RouteParams, 'SecurityAlert'>>()
  const { data: system } = useSecuritySystem()
  const status = params?.status ?? system?.status
  const look = status && looks[status]
  const backgroundColor = look && colors[look.background]
  useHeaderOptions({ title: '', headerStyle: { backgroundColor }, headerShadowVisible: false })
  return (
    <ScrollView
      style={{ backgroundColor }}
      contentContainerStyle={{ flexGrow: 1, paddingTop: getPhoneSystem() === 'ios' ? 0 : top, paddingBottom: bottom }}
    >
      {look && <SecurityStatus status={status} isPreview={params?.status !== undefined} />}
    </ScrollView>
  )
}

interface SecurityStatusProps {
  status: SecuritySystemStatus
  /** Looks the same, and tells the home nothing. */
  isPreview: boolean
}

/** Its texts are large: white on the grey of a disarmed home could not be read in small. One for all statuses: the button keeps the keyboard when another status comes. */
function SecurityStatus({ status, isPreview }: SecurityStatusProps) {
  const { colorByMode, spacing } = useTheme()
  const { isOnline, unavailableOffline } = useOfflineBannerContext()
  const send = useSecurityCommand()
  const { error_arming, error_arming_title, error_arming_text, tap_to_arm, tap_to_disarm } = localeStrings
  const { start: arm, warning } = useWithClosedDoor(() => send({ status: 'armed' }, error_arming), error_arming)
  const { headline, ring } = looks[status]
  const isTriggered = status === 'triggered'
  // Without a network nothing could end the alarm here.
  const isHeld = isTriggered && !isPreview && isOnline
  usePreventRemove(isHeld, () => undefined)
  const isInSight = useTimedOut(isTriggered, COMES_INTO_SIGHT)

  const disarm = () => send({ status: 'disarmed' }, localeStrings.error_disarming)
  const isDisarmed = status === 'disarmed'
  // The settings are the current unit's.
  const isUnitLeft = useIsUnitLeft()
  const press = () => (isPreview ? undefined : unavailableOffline(isDisarmed ? arm : disarm))
  const { arm_a11y_label, disarm_a11y_label } = a11y.localeStrings
  return (
    <>
      <SecurityHeader canClose={!isTriggered || (!isPreview && !isOnline)} hasSettings={isDisarmed && !isUnitLeft} />
      <View
        pointerEvents={isTriggered && !isInSight ? 'none' : 'auto'}
        style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: spacing.md }}
      >
        <Typography
          ref={useReaderStart()}
          aria-level={1}
          variation="semibold.title.two"
          color="white"
          aria-live="assertive"
          style={centred}
        >
          {localeStrings[headline]}
        </Typography>
        <SecurityHomeAction
          status={status}
          iconColor={colorByMode(...ring)}
          scale={2}
          aria-label={isDisarmed ? arm_a11y_label : disarm_a11y_label}
          onPress={press}
        />
        <Prompt>{isDisarmed ? tap_to_arm : tap_to_disarm}</Prompt>
        {isTriggered && <TriggeredEvent isPreview={isPreview} />}
      </View>
      <AlertDialog title={error_arming_title} description={error_arming_text} {...warning} />
    </>
  )
}

/**
 * Milliseconds. An alarm opens by itself, and an Android phone gives it the taps before it has come up: one that was meant for
 * the page below would end it unseen.
 */
const COMES_INTO_SIGHT = 700

const centred = { textAlign: 'center' } as const

/** What the button does, or that the home has been told and hasn't answered yet. */
function Prompt({ children }: { children: string }) {
  const { colors } = useTheme()
  return (
    <View style={{ minHeight: 32, justifyContent: 'center' }}>
      {useIsSecurityChanging() ? (
        <WhileLoading>
          <ActivityIndicator color={colors.white} />
        </WhileLoading>
      ) : (
        <Typography {...plainText} variation="semibold.title.two" color="white" style={centred}>
          {children}
        </Typography>
      )}
    </View>
  )
}
