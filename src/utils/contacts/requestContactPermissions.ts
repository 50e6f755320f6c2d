import { contactsPermission, permissions } from '../../bridges/permissions'

export const requestContactPermissions = async () => (await permissions.request(contactsPermission)) === 'granted'
