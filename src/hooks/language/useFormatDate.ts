import { enUS } from 'date-fns/locale/en-US'
import { es } from 'date-fns/locale/es'
import { createDateFormatter } from '../../utils/dates'
import { useGetLanuage } from './useGetLanuage'

const formatters = { en: createDateFormatter(enUS), es: createDateFormatter(es) }

/** Dates and times in the app's language. */
export const useFormatDate = () => formatters[useGetLanuage()]
