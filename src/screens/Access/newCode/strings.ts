import { localise } from '../../../utils/localeStrings'

export const english = {
  number_digit_label: '{0}-Digit',
  new_code_description: 'This will remove your old code and put a new code on your lock',
  pick_own_code: 'Pick your own PIN code',
  pick_a_code: 'Pick a Code',
  let_us_generate_description: 'Let us generate a code for you',
  generate_a_code: 'Generate a Code',
  confirm_generate_title: 'Generate a new Code',
  confirm_generate_description: 'This will remove your old code and put a new 4 or 6-digit code on your lock',
  code_rules_list_header: 'Please follow these rules when creating your code.',
  code_rule_one: 'Your code cannot be the same numbers in a row',
  code_rule_two: 'Your code cannot be a consecutive sequence of numbers backwards or forwards.',
  confirm_update_code_title: 'Update Your Code',
  confirm_update_code_dialog_text:
    'This will remove your old code and put a new 4 or 6 digit code on your lock. Please select below.',
  code_validation_digits: 'Code must be {0} digits long.',
  must_enter_new_code: 'A new code must be entered',
  code_label: 'Code',
  enter_pin_to_unlock: 'Enter a {0}-digit PIN to be used to unlock your lock.',
  both_codes_success: 'Your new personal access code is {0}. Your community access code is {1}. Both are ready to use.',
  default_code_success: 'Your new Code is {0}. You can now use it on your lock.',
  use_old_code: 'Use Old Code',
  error_updating_code_title: 'Error Updating Your Code',
  error_updating_code_description: 'There was an problem updating your Code, please contact support.',
  personal_code_title: 'This is your personal code for your home.',
  personal_code_description: 'Enter this code on the PIN pad and press the "Check" button to unlock.',
}

export const spanish: Record<keyof typeof english, string> = {
  number_digit_label: '{0} Dígitos',
  new_code_description: 'Esto eliminará tu código anterior y pondrá un código nuevo en tu cerradura.',
  pick_own_code: 'Elige tu propio código PIN',
  pick_a_code: 'Elige un Código',
  let_us_generate_description: 'Déjanos generar un código para ti',
  generate_a_code: 'Generar un código',
  confirm_generate_title: 'Generar un Código nuevo',
  confirm_generate_description:
    'Esto eliminará tu código anterior y pondrá un código nuevo de 4 o 6 dígitos en tu cerradura.',
  code_rules_list_header: 'Sigue estas reglas al crear tu código.',
  code_rule_one: 'Tu código no puede ser los mismos números seguidos',
  code_rule_two: 'Tu código no puede ser una secuencia consecutiva de números hacia adelante o hacia atrás.',
  confirm_update_code_title: 'Actualiza tu Código',
  confirm_update_code_dialog_text:
    'Esto eliminará tu código anterior y pondrá un código nuevo de 4 o 6 dígitos en tu cerradura. Por favor, selecciona a continuación.',
  code_validation_digits: 'El código debe tener {0} dígitos.',
  must_enter_new_code: 'Se debe ingresar un código nuevo',
  code_label: 'Código',
  enter_pin_to_unlock: 'Ingresa un PIN de {0} dígitos que se usará para desbloquear tu cerradura.',
  both_codes_success:
    'Tu nuevo código de acceso personal es {0}. Tu código de acceso a la comunidad es {1}. Ambos están listos para usar.',
  default_code_success: 'Tu nuevo código es {0}. Ahora puedes usarlo en tu cerradura.',
  use_old_code: 'Usar Código Antiguo',
  error_updating_code_title: 'Error al Actualizar tu Código',
  error_updating_code_description: 'Hubo un problema al actualizar tu código, contacte a soporte.',
  personal_code_title: 'Este es tu código personal para tu hogar.',
  personal_code_description: 'Ingresa este código en el teclado PIN y presiona el botón "Check" para desbloquear.',
}

export const localeStrings = localise(english, spanish)
