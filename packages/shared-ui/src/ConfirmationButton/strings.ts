export const english = { confirm: 'confirm', cancel: 'cancel' }

export const spanish: typeof english = { confirm: 'confirmar', cancel: 'cancelar' }
