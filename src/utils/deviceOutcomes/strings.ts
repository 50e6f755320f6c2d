/*
 * Pairs English and Spanish words for `localise`; the type of `spanish` demands every key of
 * `english`.
 */
import { localise } from '../../utils/localeStrings'

export const english = { level: 'level', temperature: 'temperature' }

export const spanish: Record<keyof typeof english, string> = { level: 'Nivel', temperature: 'Temperatura' }

export const localeStrings = localise(english, spanish)
