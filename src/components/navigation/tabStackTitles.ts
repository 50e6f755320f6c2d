import { localise } from '../../utils/localeStrings'

/** Titles of the screens inside the tabs' stacks and the stacks of access codes. */
export const english = {
  edit_guest: 'Edit Guest',
  code_rules: 'Code Rules',
  choose_new_code: 'Choose Your New Code',
  get_new_code: 'Get a New Code',
  updating_code: 'Updating Code',
  new_guest_code: 'New Guest Code',
}

export const spanish: Record<keyof typeof english, string> = {
  edit_guest: 'Editar invitado',
  code_rules: 'Reglas del código',
  choose_new_code: 'Elige tu nuevo código',
  get_new_code: 'Obtener un nuevo código',
  updating_code: 'Actualizando código',
  new_guest_code: 'Nuevo código de invitado',
}

export const localeStrings = localise(english, spanish)
