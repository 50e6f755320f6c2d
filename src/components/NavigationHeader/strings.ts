import { localise } from '../../utils/localeStrings'

export const english = {
  good_morning: 'Good Morning',
  good_afternoon: 'Good Afternoon',
  good_evening: 'Good Evening',
}

export const spanish: Record<keyof typeof english, string> = {
  good_morning: 'Buenos Días',
  good_afternoon: 'Buenas Tardes',
  good_evening: 'Buenas Noches',
}

export const localeStrings = localise(english, spanish)
