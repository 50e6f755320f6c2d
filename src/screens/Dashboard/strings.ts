import { localise } from '../../utils/localeStrings'
import { common } from '../../utils/strings'

const withoutStop = (text: string) => text.replace(/\.$/, '')

export const english = {
  no_devices_found: withoutStop(common.english.no_devices_found),
  error_occurred: common.english.error_occurred,
  home_unreachable: "We can't reach your home right now. We'll keep trying.",
}

export const spanish: Record<keyof typeof english, string> = {
  no_devices_found: withoutStop(common.spanish.no_devices_found),
  error_occurred: common.spanish.error_occurred,
  home_unreachable: 'No podemos conectarnos con tu hogar en este momento. Seguiremos intentándolo.',
}

export const localeStrings = localise(english, spanish)
