import { localise } from '../../utils/localeStrings'

export const english = {
  home_unreachable: "We can't reach your home right now. We'll keep trying.",
}

export const spanish: Record<keyof typeof english, string> = {
  home_unreachable: 'No podemos conectarnos con tu hogar en este momento. Seguiremos intentándolo.',
}

export const localeStrings = localise(english, spanish)
