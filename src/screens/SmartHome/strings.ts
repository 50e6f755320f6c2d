import { localise } from '../../utils/localeStrings'

export const english = {
  hub_status: 'Hub Status',
  change_network: 'Change Network',
  connect_to_network: 'Connect to Network',
  cellular_title: 'Cellular',
  cellular_text:
    'Your Hub is currently connected to a mobile network. Connect to Wi-Fi or Ethernet for a more reliable experience.',
  offline_title: 'Hub Offline',
  offline_text: "We can't reach your Hub at this time. Try the options below:",
  chat_support: 'Chat with Support',
  connected: 'Connected',
  device: 'Device',
  virtual_hub: 'Virtual Hub',
  connection_a11y_label: '{0} connection',
  wifi_connection_a11y_label: '{0} wifi connection',
  hub_reboot_required_title: 'Hub Reboot Required',
  hub_reboot_required_description:
    'We’ve discovered an issue with your lock and need to reboot your hub. Your hub is scheduled to automatically reboot on {0}',
  reboot_now: 'Reboot Now',
  no_scenes_title: 'No Scenes set up yet',
  no_scenes_text: 'Scenes let you trigger multiple devices at the same time with one simple tap',
  no_automations_title: 'No Automations set up yet',
  no_automations_text:
    'Automations enable you to have an activity or event trigger one or more of your smart devices to perform something',
  scenes_one_tap: 'Scenes: One tap for many devices',
  automate_your_home: 'Automate your home',
  add_new_scene_automation: 'Add new Scene or Automation',
  play_scene: 'Play {0}',
  play_scene_a11y_label: 'Press to play {0} scene',
  edit_scene_a11y_label: 'Press to edit {0} scene',
}

export const spanish: Record<keyof typeof english, string> = {
  hub_status: 'Estado del Hub',
  change_network: 'Cambiar Red',
  connect_to_network: 'Conectarse a la Red',
  cellular_title: 'Celular',
  cellular_text:
    'Tu Hub está actualmente conectado a una red móvil. Conéctate al Wi-Fi o Ethernet para una mejor experiencia.',
  offline_title: 'Hub Sin Conexión',
  offline_text: 'No podemos comunicarnos con tu Hub en este momento. Intenta las siguientes opciones:',
  chat_support: 'Chatear con Soporte',
  connected: 'Conectado',
  device: 'Dispositivo',
  virtual_hub: 'Hub Virtual',
  connection_a11y_label: 'Conexión {0}',
  wifi_connection_a11y_label: 'Conexión wifi {0}',
  hub_reboot_required_title: 'Se Requiere Reiniciar el Hub',
  hub_reboot_required_description:
    'Descubrimos un problema con su cerradura y necesitamos reiniciar tu Hub. Tu Hub está programado para reiniciarse automáticamente el {0}',
  reboot_now: 'Reiniciar Ahora',
  no_scenes_title: 'Aún no hay Ambientes configurados',
  no_scenes_text: 'Los Ambientes te permiten activar varios dispositivos al mismo tiempo con un simple toque',
  no_automations_title: 'Aún no hay automatizaciones configuradas',
  no_automations_text:
    'Las automatizaciones te permiten hacer que una actividad o evento active uno o más de tus dispositivos inteligentes para realizar algo.',
  scenes_one_tap: 'Ambientes: un toque para muchos dispositivos',
  automate_your_home: 'Automatiza tu hogar',
  add_new_scene_automation: 'Agregar Nuevo Ambiente o Automatización',
  play_scene: 'Reproducir {0}',
  play_scene_a11y_label: 'Presiona para reproducir el ambiente {0}',
  edit_scene_a11y_label: 'Presiona para editar el ambiente {0}',
}

export const localeStrings = localise(english, spanish)
