import { localise } from '../localeStrings'

export const english = {
  error_rebooting_hub: 'Error rebooting Hub',
  unclear_reboot: "We couldn't confirm the reboot. Your Hub may still reboot soon.",
  error_syncing_hub: 'Error syncing Hub',
}

export const spanish: Record<keyof typeof english, string> = {
  error_rebooting_hub: 'Error al reiniciar el Hub',
  unclear_reboot: 'No pudimos confirmar el reinicio. Es posible que tu Hub se reinicie pronto.',
  error_syncing_hub: 'Error al sincronizar el Hub',
}

export const localeStrings = localise(english, spanish)
