/*
 * Holds the texts of the access pass in English and Spanish and joins them into one localeStrings
 * object, which the cards, banners and error messages read. Code refers to a text by its key, so a
 * key has to be renamed in both languages and wherever it is used.
 */
import { localise } from '../../utils/localeStrings'

/**
 * The keys here define the set for the other language. {0} marks where withPermissionNames puts
 * the names of the permissions: with location_permission, permissions_callback becomes "You must
 * grant location permission in order to interact with device". Only the first {0} of a sentence is
 * replaced, so a text can hold no more than one.
 */
export const english = {
  access_pass: 'Access Pass',
  community_access: 'Community Access',
  permissions_unlock_doors: 'Permissions must be granted to unlock doors',
  tap_to_allow: 'Tap to allow',
  bluetooth_must_be_enabled: 'Bluetooth must be enabled to unlock doors',
  press_to_enable: 'Press to Enable',
  salto_unlocking: 'Unlocking...',
  salto_unlocked: 'Unlocked!',
  unable_to_unlock: 'Failed to unlock.',
  wavelynx_instructions: 'Hold your phone near the reader to unlock door',
  salto_pass_text: "Tap the unlock button and press your phone to the lock's reader",
  tap_to_unlock: 'Tap to Unlock',
  hold_near_lock: 'Hold near lock',
  permissions_callback: 'You must grant {0} in order to interact with device',
  grant_permissions_try_again: 'Please grant {0} and try again',
  precise_location_nearby_device: 'precise location and nearby device permissions',
  location_permission: 'location permission',
  enable_bluetooth_needed: 'Turn bluetooth on to unlock device',
  enable_location_needed: 'Turn location services on to unlock device',
  error_timeout: 'Timed out. Please try again',
  unable_to_unlock_door: 'Unable to unlock door',
  access_rejected: 'Access rejected',
  salto_instructions_title: 'How to unlock your door:',
  salto_instructions:
    'After tapping the unlock button on the Access Pass in the app, press your phone directly up to the black reader of the lock.',
}

/**
 * The Record type makes the compiler reject a missing or an extra key, but it can't check the
 * words: a {0} left out of a translation would silently drop the permission names.
 */
export const spanish: Record<keyof typeof english, string> = {
  access_pass: 'Pase de acceso',
  community_access: 'Acceso de Comunidad',
  permissions_unlock_doors: 'Se deben otorgar permisos para desbloquear puertas',
  tap_to_allow: 'Toca para permitir',
  bluetooth_must_be_enabled: 'Bluetooth debe estar habilitado para desbloquear puertas',
  press_to_enable: 'Presiona para Habilitar',
  salto_unlocking: 'Desbloqueando...',
  salto_unlocked: '¡Desbloqueado!',
  unable_to_unlock: 'No se pudo desbloquear',
  wavelynx_instructions: 'Acerca tu teléfono al lector para desbloquear la puerta',
  salto_pass_text: 'Toca el botón de desbloquear y coloca tu teléfono sobre el lector',
  tap_to_unlock: 'Toca para Desbloquear',
  hold_near_lock: 'Sostener cerca de la cerradura',
  permissions_callback: 'Debes otorgar {0} para interactuar con el dispositivo',
  grant_permissions_try_again: 'Por favor, otorga {0} e inténtalo de nuevo.',
  precise_location_nearby_device: 'ubicación precisa y permisos de dispositivos cercanos',
  location_permission: 'permiso de ubicación',
  enable_bluetooth_needed: 'Enciende el bluetooth para desbloquear el dispositivo',
  enable_location_needed: 'Activa los servicios de ubicación para desbloquear el dispositivo',
  error_timeout: 'Caducado. Inténtalo de nuevo',
  unable_to_unlock_door: 'No se puede desbloquear la puerta',
  access_rejected: 'Acceso negado',
  salto_instructions_title: 'Cómo desbloquear tu puerta',
  salto_instructions:
    'Después de tocar el botón de desbloquear en el Pase de Acceso en la aplicación, coloca tu teléfono directamente sobre el lector negro de la cerradura.',
}

/**
 * The files beside this one read its fields inside functions, when a text is needed, and don't
 * copy them while loading. A table that needs texts, such as the one for unlocking errors, stores
 * keys instead.
 */
export const localeStrings = localise(english, spanish)
