import { localise } from '../../utils/localeStrings'

export const english = {
  setpoint_minimum_title: 'Minimum reached',
  setpoint_minimum_text: 'To save energy, your community has a minimum setpoint of {0}',
  setpoint_maximum_title: 'Maximum reached',
  setpoint_maxium_text: 'To save energy, your community has a maximum setpoint of {0}',
  setpoint_auto_text: 'To save energy, your community has a minimum setpoint of {0} and a maximum setpoint of {1}',
}

export const spanish: Record<keyof typeof english, string> = {
  setpoint_minimum_title: 'Mínimo alcanzado',
  setpoint_minimum_text: 'Para ahorrar energía, tu comunidad tiene un punto de ajuste mínimo de {0}',
  setpoint_maximum_title: 'Máximo alcanzado',
  setpoint_maxium_text: 'Para ahorrar energía, tu comunidad tiene un punto de ajuste máximo de {0}',
  setpoint_auto_text: 'Para ahorrar energía, tu comunidad tiene un punto de ajuste mínimo de {0} y uno máximo de {1}',
}

export const localeStrings = localise(english, spanish)
