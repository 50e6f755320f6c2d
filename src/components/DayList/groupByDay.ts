import { groupByTitle } from '@habitra/hooks'
import { isSameDay, parseISO, subDays } from 'date-fns'

/** The entries of each day together, in the order in which the days first occur. */
export const groupByDay = <Entry>(
  entries: readonly Entry[],
  getTime: (entry: Entry) => string,
  format: (time: Date, pattern: string) => string,
  today: number,
) =>
  groupByTitle(entries, (entry) => {
    const time = parseISO(getTime(entry))
    if (Number.isNaN(Number(time))) return 'Unknown'
    if (isSameDay(time, today)) return 'Today'
    return isSameDay(time, subDays(today, 1)) ? 'Yesterday' : format(time, 'P')
  })
