import { localise } from '../../utils/localeStrings'

export const localeStrings = localise(
  {
    my_packages: 'My Packages',
    history: 'History ({0})',
    package_history: 'Package History',
    empty_package_list_title: 'You don’t have any packages at this time',
    empty_package_list_body:
      'When your community receives a package for you, you’ll find package details including pick up information here',
    packages_history_a11y: 'package history',
    package_details_a11y: 'Press for package details',
    copy: 'Copy',
    photo: 'Photo of the package',
  },
  {
    my_packages: 'Mis Paquetes',
    history: 'Historia ({0})',
    package_history: 'Historial de paquetes',
    empty_package_list_title: 'No tienes paquetes en este momento',
    empty_package_list_body:
      'Cuando tu comunidad reciba un paquete para ti, verás los detalles del paquete, incluyendo cómo recogerlo, aquí',
    packages_history_a11y: 'historia del paquete',
    package_details_a11y: 'Presiona para detalles del paquete',
    copy: 'Copiar',
    photo: 'Foto del paquete',
  },
)
