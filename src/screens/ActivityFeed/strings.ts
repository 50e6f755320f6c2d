import { localise } from '../../utils/localeStrings'

export const localeStrings = localise(
  {
    prevent_back_dialog: "You haven't finished changing your Activity Feed Filters. Are you sure you want to leave?",
    please_select_start_date: 'Please select a starting date',
    please_select_end_date: 'Please select an end date',
    devices_to_show: 'Devices to Show',
    back: 'Navigate back',
    filter: 'Filter',
  },
  {
    prevent_back_dialog:
      'No has terminado de cambiar tus Filtros del Canal de Actividad. ¿Estás seguro que quieres irte?',
    please_select_start_date: 'Por favor, selecciona una fecha de inicio',
    please_select_end_date: 'Por favor, selecciona una fecha de finalización',
    devices_to_show: 'Dispositivos para Mostrar',
    back: 'Regresar',
    filter: 'Filtrar',
  },
)
