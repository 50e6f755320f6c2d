import { localise } from '../../utils/localeStrings'

export const english = {
  no_imported_contacts: 'You have no imported contacts',
  import: 'Import',
  select_one_contact: 'Select one contact to import',
  import_contacts_select_one: 'Import your contacts and select one to create a guest code',
  select_one_section_import: 'Select one {0} to import',
  delete_contact: 'Delete Contact',
  select_one_or_multiple_contacts: "Select one or multiple contacts you'd like to import",
  no_contacts_found: 'No contacts found',
  allow_access: 'Allow access to your contacts in settings',
  error_importing_contacts: 'Error importing contacts',
}

export const spanish: Record<keyof typeof english, string> = {
  no_imported_contacts: 'No tienes contactos importados',
  import: 'Importar',
  select_one_contact: 'Selecciona un contacto para importar',
  import_contacts_select_one: 'Importa tus contactos y selecciona uno para crear un código de invitado',
  select_one_section_import: 'Selecciona una {0} para importar',
  delete_contact: 'Borrar contacto',
  select_one_or_multiple_contacts: 'Selecciona uno o varios contactos que quisieras importar',
  no_contacts_found: 'No se encontraron contactos',
  allow_access: 'Permitir acceso a tus contactos en configuraciones',
  error_importing_contacts: 'Error al importar contactos',
}

export const localeStrings = localise(english, spanish)
