/*
 * Pairs the wording of one import error by language; a key missing in Spanish fails type checking.
 */
import { localise } from '../localeStrings'

export const english = { error_importing_contacts: 'Error importing contacts' }

export const spanish: Record<keyof typeof english, string> = {
  error_importing_contacts: 'Error al importar contactos',
}

export const localeStrings = localise(english, spanish)
