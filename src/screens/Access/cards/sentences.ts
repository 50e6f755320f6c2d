import { formatAccessCardTime, type AccessItem, type AccessTiming, type FormatDate } from '../../../utils/accessItems'
import { formatApiTime } from '../../../utils/dates'
import { localizedWeekday } from '../../../utils/weekdays'
import { localeStrings } from './strings'

const fill = (text: string, value: string) => text.replace('{0}', () => value)

/** As the resident counts it: a temporary code without an end is one for good. */
export function getShownTiming(item: AccessItem, timing: AccessTiming | undefined) {
  const isEndless = item.activationType === 'temporary' && timing === 'until_time' && !item.endAt
  return isEndless ? 'until_revoked' : timing
}

function getKind({ activationType }: AccessItem, timing?: AccessTiming) {
  const { permanent, temporary, recurring, delivery } = localeStrings
  if (timing === 'until_revoked') return permanent
  return { permanent, temporary, recurring }[activationType as string] ?? delivery.toLowerCase()
}

/** Of a pass on a guest's phone. */
export function describeGuestPass(
  { startAt, endAt }: AccessItem,
  timing: AccessTiming | undefined,
  format: FormatDate,
) {
  const texts = localeStrings
  const [start, end] = [formatAccessCardTime(startAt, format), formatAccessCardTime(endAt, format)]
  if (timing === 'until_revoked') return texts.permanent_description
  if (timing === 'until_time') return fill(texts.temporary_description_active, end)
  if (timing === 'at_time') return fill(texts.temporary_description_inactive, start)
  return timing && fill(texts.temporary_description_expired, end)
}

/** Of a code for the doors of the community. */
export function describeCommunityCode(item: AccessItem, timing: AccessTiming | undefined, format: FormatDate) {
  const texts = localeStrings
  const [start, end] = [formatAccessCardTime(item.startAt, format), formatAccessCardTime(item.endAt, format)]
  if (item.type === 'delivery') return `${texts.delivery_description} ${end}`
  if (item.activationType === 'recurring') return describeGuestCode(item, timing, format)
  if (timing === 'until_revoked') return fill(texts.until_revoke_description, getKind(item, timing))
  if (timing === 'at_time') return `${texts.at_time_description} ${start}`
  if (timing === 'until_time') return `${texts.until_time_description} ${end}`
  return timing && `${texts.expired_description} ${end}`
}

/** Of a code on the unit's lock. */
export function describeGuestCode(item: AccessItem, timing: AccessTiming | undefined, format: FormatDate) {
  const texts = localeStrings
  const { activationType, startAt = '', endAt = '', repeatOn = [] } = item
  const title = fill(texts.guest_code_title, getKind(item, timing))
  if (timing === 'until_revoked') return fill(texts.permanent_guest_description, title)
  if (timing !== 'at_time' && timing !== 'until_time') return `${title}.`

  const isActive = timing === 'until_time'
  if (activationType === 'recurring') {
    const when = isActive ? texts.recurring_active_guest_description : texts.recurring_inactive_guest_description
    const days = repeatOn.map((day) => localizedWeekday[day]).join(', ')
    const period = [days, formatApiTime(startAt), formatApiTime(endAt)]
    const [on, from, to] = period.map((text) => text || 'unknown')
    return `${title}, ${when} ${period.some(Boolean) ? `${on} from ${from} - ${to}` : 'unknown'}.`
  }
  return isActive
    ? `${title}, ${texts.active_guest_description} ${formatAccessCardTime(endAt, format)}.`
    : `${title}, ${texts.temporary_inactive_guest_description} ${formatAccessCardTime(startAt, format)}`
}
