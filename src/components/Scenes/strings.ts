import { localise } from '../../utils/localeStrings'

export const english = {
  disable_away_mode: 'Disable Away Mode',
  disable_away_mode_question: 'These changes will disable Away Mode. Do you want to continue?',
  confirm: 'Confirm',
}

export const spanish: Record<keyof typeof english, string> = {
  disable_away_mode: 'Desactivar Modo Ausente',
  disable_away_mode_question: 'Estos cambios desactivarán el Modo Ausente. ¿Quieres continuar?',
  confirm: 'Confirmar',
}

export const localeStrings = localise(english, spanish)
