import { localise } from '../../utils/localeStrings'

export const english = {
  add_to_wallet: 'Add to Apple Wallet',
  view_in_apple_wallet: 'View in Apple Wallet',
  success_adding_pass_apple_wallet:
    'Successfully added to Wallet. Pass may be inactive for a few minutes after adding.',
  error_adding_pass_apple_wallet: 'Error adding pass to Wallet',
}

export const spanish: Record<keyof typeof english, string> = {
  add_to_wallet: 'Agregar a Apple Wallet',
  view_in_apple_wallet: 'Ver en Apple Wallet',
  success_adding_pass_apple_wallet:
    'Agregado exitosamente a Wallet. El pase puede estar inactivo durante unos minutos después de agregarlo.',
  error_adding_pass_apple_wallet: 'Error al agregar pase a Wallet',
}

export const localeStrings = localise(english, spanish)
