import { CalendarBlankIcon } from 'phosphor-react-native/src/icons/CalendarBlank'
import { createIcon } from './createIcon'

export const Calendar = createIcon(CalendarBlankIcon)
