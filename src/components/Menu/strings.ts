import { localise } from '../../utils/localeStrings'

export const english = { percent_battery: '{0}% Battery' }

export const spanish: Record<keyof typeof english, string> = { percent_battery: '{0}% Batería' }

export const localeStrings = localise(english, spanish)
