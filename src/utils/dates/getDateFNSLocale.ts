import { enUS } from 'date-fns/locale/en-US'
import { es } from 'date-fns/locale/es'
import { getLanguage } from '../localeStrings'

/** For code that no view calls; views take `useFormatDate`. */
export const getDateFNSLocale = () => (getLanguage().startsWith('es') ? es : enUS)
