import { enUS } from 'date-fns/locale/en-US'
import { es } from 'date-fns/locale/es'
import { useOwnTexts } from '../kitTexts'

/** How dates are written in the language of the app. */
export const useDateLocale = () => useOwnTexts(enUS, es)
