import { localise } from '../../utils/localeStrings'

export const english = { play_scene: 'Play {0} scene' }

export const spanish: Record<keyof typeof english, string> = { play_scene: 'Reproducir ambiente {0}' }

export const localeStrings = localise(english, spanish)
