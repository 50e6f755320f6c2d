import { localise } from '../../utils/localeStrings'

export const english = {
  select_device_troubleshoot: 'Select the device you want to troubleshoot',
  create_service_request: 'Create a Service Request',
  exit_troubleshooting: 'Exit Troubleshooting',

  cant_resolve_remotely:
    "Hmm... It looks like we can't resolve this issue remotely. Contact your maintenance team for further assistance.",
  lock_maybe_jammed: 'Your lock may be jammed. Contact your maintenance team for further assistance.',
  low_battery_poor_connectivity: 'A low battery can cause poor connectivity.',
  how_change_battery: 'How do I change the battery?',
  further_assistance_contact: 'If you need further assistance, please contact your maintenance team.',

  lets_reboot_hub: "Let's reboot your Hub to make sure everything is working correctly.",
  reboot: 'reboot',
  feel_free_leave: "Feel free to leave the app. We'll send you a notification when ready.",
  rebooting_elipsis: 'Rebooting...',
  device_all_set: 'Great! {0} is all set!',
  your_device: 'Your device',

  sorry_reboot_didnt_work:
    "Sorry the reboot didn't work. Next, we'll try resetting the connection between your devices and the Hub.",
  reset_connection: 'Reset Connection',
  may_take_couple_minutes: 'This may take a couple minutes. Feel free to leave the app and come back.',
  resetting_connection: 'Resetting Connection...',
  devices_may_be_unresponsive: 'Your devices may be unresponsive for a little while',

  trouble_rebooting_hub: 'We had trouble rebooting your Hub. Please try the following steps.',
  hub_location_unknown: "I don't know where my Hub is",
  unplug_hub: 'Unplug your Hub',
  plug_hub_in: 'Plug your Hub back into the outlet',
  wait_for_green_light: 'Wait for a solid green light on the Hub',
  locate_led_buttons: 'Locate the LED buttons to the right of the Corvel SmartHome logo on the front cover of the Hub',
  hold_lower_button: 'Press and hold lower button for 5 seconds until the LED light turns off',
  release_button: 'Release the button and allow the Hub to reboot',
  find_hub_button: 'Find the button on the top or side of the hub',
  press_for_options: 'Press until the screen shows you these options: Shutdown and Reboot',
  select_reboot: 'Select reboot',

  try_steps: 'Try the following steps',
  input_code_unlock_door: 'Input a code to unlock the door',
  turn_lock_manually: 'Turn the lock manually',
  did_device_update_correctly: 'Did the device icon above update correctly?',
  cant_resolve_lock_remotely:
    "Hmm...It looks like we can't resolve this issue remotely. Contact your maintenance team for further assistance.",
  are_you_getting_lock_errors: 'Are you getting any errors or sounds when inputting your code?',
  able_physically_lock_door: 'Are you able to physically lock and unlock your door?',
  check_success_try_lock_door:
    "Let's see if that worked. Using the controls below, try locking and unlocking your door.",

  power_cycle_lock: 'Power cycle lock',
  power_cycle_description:
    "We've discovered an issue with your lock that requires a power cycle. Follow the steps below",
  remove_battery_cover: 'Remove the battery cover',
  remove_battery: 'Remove at least one battery',
  wait_power_down: 'Wait about 30 seconds for the lock to power down',
  reinsert_batteries: 'Reinsert the batteries',
  replace_cover: 'Replace the battery cover',
  wait_online: 'Wait for the lock to come online',
  did_power_cycle_fix: 'Did power cycling your lock fix the issue?',
  lock_all_set: 'Great! {0} is all set!',
  your_lock: 'Your lock',

  do_see_tstat_low_battery: 'Do you see a low battery alert on the physical thermostat?',
  adjust_tstat_hvac_respond: 'When you adjust your thermostat physically, does your HVAC unit respond accordingly?',
  see_if_successful: "Let's see if that was successful. Using the controls below, try adjusting your thermostat.",
  hvac_respond: 'Did your HVAC unit respond accordingly?',

  does_sensor_need_new_battery: 'Does the sensor need a new battery?',
  able_to_physically_trigger_sensor: 'Are you able to physically trigger the sensor?',
  try_trigger_sensor: 'To confirm this was successful, try triggering the sensor.',
}

export const spanish: Record<keyof typeof english, string> = {
  select_device_troubleshoot: 'Selecciona el dispositivo que desea arreglar',
  create_service_request: 'Crear una Solicitud de Servicio',
  exit_troubleshooting: 'Salir de resolución de problemas',

  cant_resolve_remotely:
    'Mmm... Parece que no podemos resolver este problema de forma remota. Ponte en contacto con tu equipo de mantenimiento para obtener más ayuda.',
  lock_maybe_jammed:
    'Es posible que tu cerradura esté atascada. Ponte en contacto con tu equipo de mantenimiento para obtener más ayuda.',
  low_battery_poor_connectivity: 'Una batería baja puede provocar una mala conectividad.',
  how_change_battery: '¿Cómo cambio la batería?',
  further_assistance_contact: 'Si necesitas más ayuda, comunícate con tu equipo de mantenimiento.',

  lets_reboot_hub: 'Reiniciamos tu Hub para asegurarnos de que todo funcione correctamente.',
  reboot: 'Reiniciar',
  feel_free_leave: 'Puedes irte de la aplicación. Te enviaremos una notificación cuando esté listo.',
  rebooting_elipsis: 'Reiniciando...',
  device_all_set: '¡Excelente! {0} está todo listo.',
  your_device: 'Tu dispositivo',

  sorry_reboot_didnt_work:
    'Lo siento, el reinicio no funcionó. A continuación, intentaremos restablecer la conexión entre tus dispositivos y el Hub.',
  reset_connection: 'Restablecer conexión',
  may_take_couple_minutes: 'Esto puede tardar un par de minutos. No dudes en salir de la aplicación y volver.',
  resetting_connection: 'Restableciendo conexión...',
  devices_may_be_unresponsive: 'Es posible que tus dispositivos no respondan por un tiempo',

  trouble_rebooting_hub: 'Tuvimos problemas reiniciando tu Hub. Por favor intenta los siguientes pasos.',
  hub_location_unknown: 'No sé dónde está mi Hub',
  unplug_hub: 'Desenchufa tu Hub',
  plug_hub_in: 'Vuelve a conectar tu Hub al tomacorriente',
  wait_for_green_light: 'Espera hasta que se encienda una luz verde fija en el Hub',
  locate_led_buttons: 'Ubica los botones LED a la derecha del logo de Corvel SmartHome en la cubierta frontal del Hub',
  hold_lower_button: 'Presiona y mantén presionado el botón inferior durante 5 segundos hasta que la luz LED se apague',
  release_button: 'Suelta el botón y permite que el Hub se reinicie',
  find_hub_button: 'Encuentra el botón en la parte superior o lateral del hub',
  press_for_options: 'Presiona hasta que la pantalla te muestre estas opciones: Apagar y Reiniciar',
  select_reboot: 'Selecciona reiniciar',

  try_steps: 'Intenta los siguientes pasos',
  input_code_unlock_door: 'Introduce un código para desbloquear la puerta.',
  turn_lock_manually: 'Girar la cerradura manualmente',
  did_device_update_correctly: '¿Se actualizó correctamente el ícono del dispositivo de arriba?',
  cant_resolve_lock_remotely:
    'Hmm...Parece que no podemos resolver este problema de forma remota. Ponte en contacto con tu equipo de mantenimiento para obtener más ayuda.',
  are_you_getting_lock_errors: '¿Recibes algún error o sonido al ingresar tu código?',
  able_physically_lock_door: '¿Puedes bloquear y desbloquear físicamente tu puerta?',
  check_success_try_lock_door:
    'Veamos si eso funcionó. Usando los controles a continuación, intenta bloquear y desbloquear la puerta.',

  power_cycle_lock: 'Reiniciar el cerrojo',
  power_cycle_description:
    'Hemos descubierto un problema con tu cerrojo que requiere un reinicio. Sigue los pasos a continuación',
  remove_battery_cover: 'Quita la tapa de la batería',
  remove_battery: 'Quita al menos una batería',
  wait_power_down: 'Espera unos 30 segundos para que el cerrojo se apague',
  reinsert_batteries: 'Vuelve a insertar las baterías',
  replace_cover: 'Vuelve a colocar la tapa de la batería',
  wait_online: 'Espera a que el cerrojo vuelva a estar en línea',
  did_power_cycle_fix: '¿El reinicio del cerrojo solucionó el problema?',
  lock_all_set: '¡Excelente! {0} está lista!',
  your_lock: 'Tu cerradura',

  do_see_tstat_low_battery: '¿Ves una alerta de batería baja en el termostato físico?',
  adjust_tstat_hvac_respond:
    'Cuando ajustas físicamente tu termostato, ¿tu unidad de aire condicionado responde debidamente?',
  see_if_successful: 'Veamos si eso tuvo éxito. Usando los controles a continuación, intenta ajustar tu termostato.',
  hvac_respond: '¿Su unidad de aire acondicionado respondió en consecuencia?',

  does_sensor_need_new_battery: '¿El sensor necesita una batería nueva?',
  able_to_physically_trigger_sensor: '¿Puedes activar físicamente el sensor?',
  try_trigger_sensor: 'Para confirmar que esto fue exitoso, intenta activar el sensor.',
}

export const localeStrings = localise(english, spanish)
