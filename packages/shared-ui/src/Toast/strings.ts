export const english = { close: 'Close', error: 'Error', success: 'Success', warning: 'Warning', info: 'Info' }

export const spanish: typeof english = {
  close: 'Cerrar',
  error: 'Error',
  success: 'Éxito',
  warning: 'Advertencia',
  info: 'Información',
}
