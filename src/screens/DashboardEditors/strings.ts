/*
 * Holds the editors' own texts in English and Spanish. {0} marks where a name goes: "Remove {0}
 * widget" becomes "Remove Scenes widget".
 */
import { localise } from '../../utils/localeStrings'

export const english = {
  active_widgets: 'Active Widgets',
  more_widgets: 'More Widgets',
  manage_dashboard_remove_item_label: 'Remove {0} widget',
  add_widget: 'Add {0} widget',
  device: 'Device',
  camera: 'Camera',
  add_scenes: 'Add Scenes',
  my_scenes: 'My Scenes',
  manage_scenes_error_saving: 'Error saving scenes',
  manage_scenes_saved_successfully: 'Scenes saved',
}

/**
 * A missing or extra key is a type error, but a lost {0} isn't, so keep it in translations.
 */
export const spanish: Record<keyof typeof english, string> = {
  active_widgets: 'Widgets Activos',
  more_widgets: 'Más Widgets',
  manage_dashboard_remove_item_label: 'Remover widget {0}',
  add_widget: 'Agregar widget {0}',
  device: 'Dispositivo',
  camera: 'Cámara',
  add_scenes: 'Agregar Ambientes',
  my_scenes: 'Mis Ambientes',
  manage_scenes_error_saving: 'Error al guardar Ambientes',
  manage_scenes_saved_successfully: 'Ambientes guardados',
}

export const localeStrings = localise(english, spanish)
