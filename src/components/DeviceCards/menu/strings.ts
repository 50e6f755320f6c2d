import { localise } from '../../../utils/localeStrings'

export const english = {
  away_mode_configure: 'Configure Away',
  away_mode_configured: 'Away',
  report_device_issue: 'Report Device Issue',
  widget_style: 'Widget Style',
}

export const spanish: Record<keyof typeof english, string> = {
  away_mode_configure: 'Configurar Ausente',
  away_mode_configured: 'Ausente',
  report_device_issue: 'Reportar Problema de Dispositivo',
  widget_style: 'Estilo de Widget',
}

export const localeStrings = localise(english, spanish)
