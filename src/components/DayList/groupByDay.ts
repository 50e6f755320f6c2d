import { groupByTitle } from '@habitra/hooks'
import { isToday, isYesterday, parseISO } from 'date-fns'

/** The entries of each day together, in the order in which the days first occur. */
export const groupByDay = <Entry>(
  entries: readonly Entry[],
  getTime: (entry: Entry) => string,
  format: (time: Date, pattern: string) => string,
) =>
  groupByTitle(entries, (entry) => {
    const time = parseISO(getTime(entry))
    if (Number.isNaN(Number(time))) return 'Unknown'
    if (isToday(time)) return 'Today'
    return isYesterday(time) ? 'Yesterday' : format(time, 'P')
  })
