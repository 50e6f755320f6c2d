import { isValid, parseISO } from 'date-fns'
import { useFormatDate } from '../../../hooks/language'

/** On the phone's clock; null for a time that can't be read. */
export function useFormattedTime(time: string | undefined, pattern: string) {
  const { format } = useFormatDate()
  const date = time && parseISO(time)
  return date && isValid(date) ? format(date, pattern) : null
}
