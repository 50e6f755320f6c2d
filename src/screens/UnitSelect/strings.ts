import { localise } from '../../utils/localeStrings'

export const english = { select_unit: 'Select Unit', no_units_found: 'No Units Found', log_out: 'Log Out' }

export const spanish: Record<keyof typeof english, string> = {
  select_unit: 'Seleccionar Unidad',
  no_units_found: 'No Units Found',
  log_out: 'Cerrar Sesión',
}

export const localeStrings = localise(english, spanish)
