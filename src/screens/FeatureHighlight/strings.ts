import { localise } from '../../utils/localeStrings'

export const english = {
  new_feature_caps: 'NEW FEATURE!',
  show_me_caps: 'SHOW ME',
  new_in_this_update: 'New in this update',
  service_requests_description:
    "New in the Community tab! Get in touch with your community's staff for help with maintenance, repairs, and other requests",
  new_look_title: "We've got a new look",
  new_look_description:
    'We’ve made some improvements to how you get around and added useful features to help you customize the perfect smart home experience',
}

export const spanish: Record<keyof typeof english, string> = {
  new_feature_caps: '¡NUEVA FUNCIÓN!',
  show_me_caps: 'MUÉSTRAME',
  new_in_this_update: 'Nuevo en esta actualización',
  service_requests_description:
    '¡Nuevo en la pestaña de Comunidad! Ponte en contacto con el personal de tu comunidad para obtener ayuda con mantenimiento, reparaciones y otras solicitudes.',
  new_look_title: 'Tenemos una nueva apariencia',
  new_look_description:
    'Hemos hecho algunas mejoras en la navegación y agregado funciones útiles para ayudarte a personalizar la experiencia perfecta de hogar inteligente.',
}

export const localeStrings = localise(english, spanish)
