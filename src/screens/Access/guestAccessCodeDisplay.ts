import { getPrimaryLock, type AccessItem, type AccessTiming, type FormatDate } from '../../utils/accessItems'
import { formatApiTime } from '../../utils/dates'
import { common } from '../../utils/strings'
import type { ActivationType, LockCodeStatus } from '../../utils/unitAccess'
import { localizedWeekdayAbbreviations } from '../../utils/weekdays'
import { localeStrings, type english } from './strings'
import { getTiming } from './timing'

export type AccessStage = 'active' | 'failed' | 'inactive' | 'pending'

interface CodeDisplay {
  description: string
  stage: AccessStage
}

/** The code that says most about what a guest can do: the first that isn't over. */
export const getLeadingItem = ([first, ...others]: [AccessItem, ...AccessItem[]]) =>
  [first, ...others].find((item) => getTiming(item) !== 'expired') ?? first

/** What the lock is doing with a code or, when it holds the code, when that opens the door. */
export const guestAccessCodeDisplay = (
  item: AccessItem,
  timing: AccessTiming | undefined,
  format: FormatDate,
): CodeDisplay => getLockNews(item) ?? getGuestAccessDescription(item, timing, format)

/** What the lock is doing with a code, or has failed to do, if there is anything to tell. */
export function getLockNews({ devices }: AccessItem) {
  const status = getPrimaryLock(devices)?.status
  const news = status && lockNews[status]
  return news && { description: localeStrings[news[0]], stage: news[1], isOnLock: !absent.has(status) }
}

/** Such a code opens no door, whatever its times say. */
const absent = new Set<LockCodeStatus>(['pending_add', 'add_failure', 'remove_success'])

const lockNews: Partial<Record<LockCodeStatus, [keyof typeof english, AccessStage]>> = {
  add_failure: ['error_add_to_lock', 'failed'],
  replace_failure: ['error_replace_code', 'failed'],
  remove_failure: ['error_remove_from_lock', 'failed'],
  pending_add: ['pending_add', 'pending'],
  pending_replace: ['pending_replace', 'pending'],
  pending_remove: ['pending_remove', 'pending'],
  remove_success: ['remove_success', 'active'],
}

const getGuestAccessDescription = (
  item: AccessItem,
  timing: AccessTiming | undefined,
  format: FormatDate,
): CodeDisplay =>
  // The platform may know more kinds than this version.
  (displays as Partial<typeof displays>)[item.activationType]?.(item, timing, format) ??
  show(localeStrings.unsupported_activation, 'inactive')

const displays: Record<ActivationType, typeof getGuestAccessDescription> = {
  permanent: () => show(localeStrings.available_permanent, 'active'),
  delivery: ({ endAt }, _timing, format) => until(formatIfGiven(endAt, 'h:mm a', format)),
  recurring: ({ startAt = '', endAt = '', repeatOn = [] }, timing) => {
    if (timing === 'until_time') return until(formatApiTime(endAt))
    const days = repeatOn.map((day) => localizedWeekdayAbbreviations[day]).join(', ')
    // An hour without its days would be taken for that of every day.
    const start = days ? `${days} ${formatApiTime(startAt)}`.trim() : common.localeStrings.unknown
    return show(`${localeStrings.available_on} ${start}`, 'inactive')
  },
  temporary: (item, timing, format) => {
    const start = formatIfGiven(item.startAt, DATE_AND_TIME, format)
    const end = formatIfGiven(item.endAt, DATE_AND_TIME, format)
    if (timing === 'at_time') return show(`${localeStrings.available_on} ${start}`, 'inactive')
    if (timing === 'expired') return show(`${localeStrings.expired_on} ${end}`, 'inactive')
    return item.endAt ? until(end) : displays.permanent(item, timing, format)
  },
}

const DATE_AND_TIME = "E PP' at 'h:mm a"

const show = (description: string, stage: AccessStage) => ({ description, stage })
const until = (end: string) => show(`${localeStrings.available_until} ${end}`, 'active')

function formatIfGiven(text: string | undefined, pattern: string, format: FormatDate) {
  const date = new Date(text ?? '')
  return Number.isNaN(date.getTime()) ? common.localeStrings.unknown : format(date, pattern)
}
