import { Button, ConfirmDialog, Typography, useTheme } from '@habitra/native-ui'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { parseISO } from 'date-fns'
import { useCallback } from 'react'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useFormatDate } from '../../../hooks/language'
import { withZone } from '../../../utils/dates'
import { toText } from '../../../utils/readableRecords'
import type { SecurityEvent } from '../api'
import { useIsSecurityChanging, useResolveSecuritySystem, useSecuritySystemEvents, useWithClosedDoor } from '../queries'
import { localeStrings } from './strings'

/** What has set off the alarm, and the way to let it be. */
export function TriggeredEvent({ isPreview }: { isPreview: boolean }) {
  const { colors } = useTheme()
  const { goBack } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync } = useResolveSecuritySystem()
  const isChanging = useIsSecurityChanging()

  const resolve = () =>
    unavailableOffline(async () => {
      if (!isChanging) await mutateAsync().catch(() => undefined) // The mutation has told the resident.
    })
  const { start, warning } = useWithClosedDoor(resolve, localeStrings.error_arming)
  const ignore = () => (isPreview ? goBack() : start())
  const confirm = () => {
    warning.onClose()
    return resolve()
  }
  return (
    <>
      <Typography color="white" style={{ textAlign: 'center' }}>
        {useEventSentence()}
      </Typography>
      <Button variation="plain" textStyle={{ color: colors.white }} onPress={() => unavailableOffline(ignore)}>
        {localeStrings.ignore_alert}
      </Button>
      <ConfirmDialog
        visible={warning.visible}
        title={localeStrings.security_warning}
        description={localeStrings.security_warning_explanation}
        onConfirm={confirm}
        onClose={warning.onClose}
      />
    </>
  )
}

function useEventSentence() {
  const { format } = useFormatDate()
  const { data, refetch, isFetchedAfterMount } = useSecuritySystemEvents()
  useFocusEffect(useCallback(() => void refetch(), [refetch]))
  // What was read before may tell of an earlier alarm.
  const event = isFetchedAfterMount ? data?.security_system_events?.[0] : undefined
  return event ? describe(event, format) : ''
}

function describe(event: SecurityEvent, format: ReturnType<typeof useFormatDate>['format']) {
  // A sensor that has left the home may have none.
  const name = toText(event.device_name)
  if (!name) return ''
  try {
    const date = format(parseISO(withZone(event.inserted_at)), "PP' at 'h:mm a")
    return localeStrings.formatString(localeStrings.triggered_event_message, name, eventActivityMessage(event), date)
  } catch {
    return '' // The alarm counts also without its time.
  }
}

/** The same words in both languages. */
export function eventActivityMessage({ attribute_name, attribute_value }: SecurityEvent) {
  const happened = activities[attribute_name]
  if (!happened) return 'Unknown'
  return attribute_value === 'true' ? happened : 'was resolved'
}

const activities: Partial<Record<string, string>> = {
  contact_broken: 'was opened',
  motion_binary: 'detected movement',
}
