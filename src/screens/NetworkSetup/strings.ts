/*
 * Holds the texts of the network set-up in English and Spanish and joins them through localise
 * into localeStrings, from which the screens read. The English object sets the keys, and the type
 * of the Spanish one follows from it.
 */
import { localise } from '../../utils/localeStrings'

/**
 * signal_high, signal_medium and signal_low are reached through a name put together from the
 * result of getSignalClass, so a search for the full key does not lead to WifiSelect. With
 * needs_password they are joined by commas into the spoken label of a network, so they are pieces
 * and not sentences.
 */
export const english = {
  connect_to_network: 'Connect to a network for the best Smart Home experience',
  network_search_error_banner_title: 'Error searching for networks',
  wifi: 'WiFi',
  ethernet: 'Ethernet',
  ethernet_to_wifi_title: 'Wifi Connection',
  ethernet_to_wifi_description: 'When your hub is connected via Ethernet, WiFi will not be used.',
  searching_networks: 'Searching for Networks',
  select_a_wifi_network: 'Select a Wi-Fi Network',
  which_wifi_network: 'Select the wireless network that you want to connect your Hub to',
  signal_high: 'strong signal',
  signal_medium: 'medium signal',
  signal_low: 'weak signal',
  needs_password: 'locked',
  enter_wifi_password: 'Enter Wi-Fi Password',
  network_name: 'Network Name',
  problem_connecting_network: 'Error connecting to network',
  connecting_to_network: 'Connecting to Network...',
  error_banner_title: 'Error connecting to network. Please try again.',
  connect_smart_home: 'Connect Your Smart Home',
  ethernet_connect: 'You can connect by plugging the Hub directly into your internet router using an Ethernet cable',
  connected_to: 'Connected to {0}.',
  successfully_connected_hub: 'You have successfully connected your Hub to {0}',
}

/**
 * A key missing here, or one that the English lacks, is a type error. The compiler does not look
 * inside the texts: {0} must be kept by hand where the English has it, as in connected_to.
 */
export const spanish: Record<keyof typeof english, string> = {
  connect_to_network: 'Conéctate a una red para disfrutar de la mejor experiencia de Hogar Inteligente',
  network_search_error_banner_title: 'Error al buscar redes',
  wifi: 'WiFi',
  ethernet: 'Ethernet',
  ethernet_to_wifi_title: 'Conexión Wifi',
  ethernet_to_wifi_description: 'Cuando tu hub esté conectado al Ethernet, no se usará WiFi',
  searching_networks: 'Buscando Redes',
  select_a_wifi_network: 'Selecciona una Red WiFi',
  which_wifi_network: 'Selecciona la red inalámbrica a la que deseas conectar tu Hub',
  signal_high: 'señal fuerte',
  signal_medium: 'señal media',
  signal_low: 'señal débil',
  needs_password: 'protegida',
  enter_wifi_password: 'Ingrese la Contraseña de Wi-Fi',
  network_name: 'Nombre de Red',
  problem_connecting_network: 'Error al conectarse a la red',
  connecting_to_network: 'Conectándose a la Red...',
  error_banner_title: 'Error al conectarse a la red. Inténtalo de nuevo.',
  connect_smart_home: 'Conecta tu Hogar Inteligente',
  ethernet_connect:
    'Puedes conectarte conectando el Hub directamente a tu router de Internet mediante un cable Ethernet',
  connected_to: 'Conectado a {0}.',
  successfully_connected_hub: 'Has conectado exitosamente tu Hub al {0}',
}

export const localeStrings = localise(english, spanish)
