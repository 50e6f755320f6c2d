import { Key, NotVisible, Visible } from '@habitra/icons'
import { Typography } from '@habitra/native-ui'
import { useState, useSyncExternalStore } from 'react'
import { crashReporting } from '../../bridges/crashReporting'
import { everySecond } from '../../hooks/clock'
import { spellOut } from '../../utils/accessItems'
import type { AmenityReservation } from '../../utils/amenities'
import { LabelledRow } from './LabelledRow'
import { localeStrings } from './strings'

/** The codes of a reservation, hidden until they are asked for, or from when on they show. */
export function AccessDetail({ reservation }: { reservation: AmenityReservation }) {
  const { start_date_time: start, end_date_time: end } = reservation
  const phase = useSyncExternalStore(everySecond, () => getPhase(start, end))
  const [isRevealed, setRevealed] = useState(false)
  const codes = [...new Set(reservation.access_codes.map(({ code }) => code))]
  const { access, accessFutureMessage, codeHidden } = localeStrings
  if (phase === 'early')
    return (
      <LabelledRow icon={Key} title={access}>
        <Typography variation="regular.caption.medium" color="primaryMuted">
          {accessFutureMessage}
        </Typography>
      </LabelledRow>
    )
  if (phase === 'past' || codes.length === 0) return null
  return (
    <LabelledRow
      icon={Key}
      title={access}
      label={`${access}, ${isRevealed ? codes.map(spellOut).join(', ') : codeHidden}`}
      RightAdornment={isRevealed ? Visible : NotVisible}
      onPress={() => setRevealed(!isRevealed)}
    >
      <crashReporting.Masked>
        <Typography>{isRevealed ? codes.join('\n') : '******'}</Typography>
      </crashReporting.Masked>
    </LabelledRow>
  )
}

const minute = 60_000

/** Milliseconds until the codes may show, none once the reservation is over. */
export function msUntilCodeReady(start: string, end: string) {
  const now = Date.now()
  return now > Date.parse(end) ? undefined : Math.max(Date.parse(start) - 30 * minute - now, 0)
}

function getPhase(start: string, end: string) {
  const time = msUntilCodeReady(start, end)
  if (time === undefined) return 'past'
  return time > 0 ? 'early' : 'ready'
}
