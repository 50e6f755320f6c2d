import { localise } from '../../utils/localeStrings'

export const english = { tab_position: '{0}, tab, {1} of {2}' }

export const spanish: Record<keyof typeof english, string> = {
  tab_position: '{0}, pestaña, {1} de {2}',
}

export const localeStrings = localise(english, spanish)
