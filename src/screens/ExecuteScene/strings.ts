import { localise } from '../../utils/localeStrings'

export const english = {
  playing_scene: 'Playing {0}',
  setting_scene: 'Setting the scene with the following outcomes',
  cannot_execute_scene: 'Cannot execute scene. No scene found.',
  silent_door: '{0} has not responded yet. Please check it.',
  jammed_door: '{0}: the lock is jammed. Please check it.',
}

export const spanish: Record<keyof typeof english, string> = {
  playing_scene: 'Reproduciento {0}',
  setting_scene: 'Preparando el ambiente con los siguientes resultados',
  cannot_execute_scene: 'No se puede ejecutar el ambiente. No se encontró el ambiente.',
  silent_door: '{0} aún no ha respondido. Compruébalo, por favor.',
  jammed_door: '{0}: la cerradura está atascada. Compruébala, por favor.',
}

export const localeStrings = localise(english, spanish)
