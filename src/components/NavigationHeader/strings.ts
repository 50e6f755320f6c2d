import { localise } from '../../utils/localeStrings'
import { a11y } from '../../utils/strings'

export const english = {
  good_morning: 'Good Morning',
  good_afternoon: 'Good Afternoon',
  good_evening: 'Good Evening',
  unread_hint: 'Navigates to notifications inbox. You have unread notifications',
  no_unread_hint: 'Navigates to notifications inbox. You have no unread notifications',
  account: 'Account Settings',
  account_hint: 'Navigates to account settings.',
}

export const spanish: Record<keyof typeof english, string> = {
  good_morning: 'Buenos Días',
  good_afternoon: 'Buenas Tardes',
  good_evening: 'Buenas Noches',
  unread_hint: 'Abre la bandeja de notificaciones. Tienes notificaciones sin leer',
  no_unread_hint: 'Abre la bandeja de notificaciones. No tienes notificaciones sin leer',
  account: a11y.spanish.account_settings_a11y_label,
  account_hint: a11y.spanish.account_settings_a11y_hint,
}

export const localeStrings = localise(english, spanish)
