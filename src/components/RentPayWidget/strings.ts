/*
 * Holds the rent card's texts; `link` is only spoken, after the button's label, as in "Go to
 * Portal, link".
 */
import { localise } from '../../utils/localeStrings'

export const english = {
  rent_pay_title: 'Rent Payment',
  rent_pay_online: 'Make rent payments online',
  go_to_portal: 'Go to Portal',
  link: 'link',
}

export const spanish: Record<keyof typeof english, string> = {
  rent_pay_title: 'Pago de Alquiler',
  rent_pay_online: 'Realizar pagos de alquiler en línea',
  go_to_portal: 'Ir al Portal',
  link: 'enlace',
}

export const localeStrings = localise(english, spanish)
