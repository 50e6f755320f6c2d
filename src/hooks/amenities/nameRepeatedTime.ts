import { tzName } from '@date-fns/tz/tzName'
import { tzOffset } from '@date-fns/tz/tzOffset'

const minute = 60_000

/** What tells a time from its twin on the night when the clock goes back, as " CDT"; mostly nothing. */
export function nameRepeatedTime(moment: number, timezone: string) {
  const offsetAt = (time: number) => tzOffset(timezone, new Date(time))
  const offset = offsetAt(moment)
  const isRepeated = [-180, 180].some((near) => {
    const twin = moment + (offset - offsetAt(moment + near * minute)) * minute
    return offsetAt(twin) !== offset
  })
  return isRepeated ? ` ${tzName(timezone, new Date(moment), 'short')}` : ''
}
