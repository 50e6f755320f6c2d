import { localise } from '../localeStrings'

export const english = {
  error_rebooting_hub: 'Error rebooting Hub',
  error_syncing_hub: 'Error syncing Hub',
}

export const spanish: Record<keyof typeof english, string> = {
  error_rebooting_hub: 'Error al reiniciar el Hub',
  error_syncing_hub: 'Error al sincronizar el Hub',
}

export const localeStrings = localise(english, spanish)
