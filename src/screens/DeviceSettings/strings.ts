import { localise } from '../../utils/localeStrings'

export const english = {
  device_settings_settings_saved: 'Settings applied',
  device_settings_settings_failed: 'Error applying settings',
  display_validation_max: 'Must be less than or equal to Active Display Brightness',
  display_validation_min: 'Must be greater than 10%',
  thermostat_display_label: 'Thermostat Display',
  active_display_brightness: 'Active Display Brightness',
  inactive_display_brightness: 'Inactive Display Brightness',
  display_timeout: 'Display Timeout',
  temperature_scale: 'Temperature Scale',
  device_settings_prevent_back: "You haven't finished changing your device settings. Are you sure you want to leave?",
  device_settings_settings_applying: 'Applying Settings',
  device_settings_settings_timeout: 'Operation timed out',
  no_settings: 'This thermostat has no display settings',
  emergency_heat_copy1:
    "Emergency Heat is usually expensive and less efficient, so it's not recommended to use for long periods of time.",
  emergency_heat_copy2:
    'Enabling Emergency Heat will override any automations, scenes, and schedules currently set. You can disable Emergency Heat by selecting a new system mode',
  emergency_heat_warning: 'Only use if your heat pump is damaged or unable to provide sufficient heat',
  use_emergency_heat: 'Use Emergency Heat',
  emergency_heat_enabled: 'Emergency Heat has been enabled',
  emergency_heat_disabled: 'Emergency Heat has been disabled',
  apply_settings_title: 'Apply Settings',
  apply_settings_description:
    'You’re about to apply settings that may require a hub reboot. Reboot can take up to a few minutes and you will not be able to interact with any of your smart devices.',
  save_and_apply_settings: 'Save and Apply Settings',
}

export const spanish: Record<keyof typeof english, string> = {
  device_settings_settings_saved: 'Configuración aplicada',
  device_settings_settings_failed: 'Error al aplicar la configuración',
  display_validation_max: 'Debe ser menor o igual que el Brillo de Pantalla Activa',
  display_validation_min: 'Debe ser mayor de 10%',
  thermostat_display_label: 'Pantalla del Termostato',
  active_display_brightness: 'Brillo de Pantalla Activa',
  inactive_display_brightness: 'Brillo de Pantalla Inactiva',
  display_timeout: 'Tiempo de Espera de la Pantalla',
  temperature_scale: 'Escala de Temperatura',
  device_settings_prevent_back:
    'No has terminado de cambiar la configuración de tu dispositivo. ¿Estás seguro que quieres irte?',
  device_settings_settings_applying: 'Aplicando Configuraciones',
  device_settings_settings_timeout: 'Se agotó el tiempo de espera de la operación',
  no_settings: 'Este termostato no tiene ajustes de pantalla',
  emergency_heat_copy1:
    'La Calefacción de Emergencia suele ser costosa y menos eficiente, por lo que no se recomienda su uso durante largos períodos de tiempo.',
  emergency_heat_copy2:
    'Al habilitar la Calefacción de Emergencia se anularán las automatizaciones, ambientes y horarios establecidos actualmente. Puedes desactivar la Calefacción de Emergencia seleccionando un nuevo modo de sistema',
  emergency_heat_warning: 'Usa solo si tu bomba de calor está dañada o no puede proporcionar suficiente calor.',
  use_emergency_heat: 'Usar Calefacción de Emergencia',
  emergency_heat_enabled: 'La Calefacción de Emergencia ha sido activada',
  emergency_heat_disabled: 'La Calefacción de Emergencia ha sido desactivada',
  apply_settings_title: 'Aplicar Configuraciones',
  apply_settings_description:
    'Estás a punto de aplicar configuraciones que pueden requerir reiniciar el hub. El reinicio puede tardar hasta unos minutos y no podrás interactuar con ninguno de sus dispositivos inteligentes.',
  save_and_apply_settings: 'Guardar y Aplicar Configuraciones',
}

export const localeStrings = localise(english, spanish)
