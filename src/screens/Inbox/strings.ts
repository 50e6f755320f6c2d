import { localise } from '../../utils/localeStrings'

export const localeStrings = localise(
  {
    mark_all_read: 'Mark all as read',
    no_notifications_title: 'No Notifications Yet',
    no_notifications_text: 'All your notifications from Habitra will appear here',
  },
  {
    mark_all_read: 'Marcar todo como leído',
    no_notifications_title: 'Aún No Hay Notificaciones',
    no_notifications_text: 'Todas tus notificaciones de Habitra aparecerán aquí',
  },
)
