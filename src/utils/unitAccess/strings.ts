import { localise } from '../localeStrings'

export const english = {
  failed_create_delivery_code: 'Could not create delivery code: ',
  unknown_error_occurred: 'an unknown error occurred',
  failed_delete_access_code: 'Error deleting access code',
  error_loading_unit_details: 'Error loading your home access details',
  could_not_request_code: 'Error requesting a code change',
  code_generate_request_failed: 'Error generating a new code',
}

export const spanish: Record<keyof typeof english, string> = {
  failed_create_delivery_code: 'No se pudo crear el código de entrega: ',
  unknown_error_occurred: 'Ocurrió un error desconocido',
  failed_delete_access_code: 'Error al borrar código de acceso',
  error_loading_unit_details: 'Error al cargar los datos de acceso a tu hogar',
  could_not_request_code: 'Error al solicitar un cambio de código',
  code_generate_request_failed: 'Error al generar un código nuevo',
}

export const localeStrings = localise(english, spanish)
