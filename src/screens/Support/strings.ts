import { localise } from '../../utils/localeStrings'

export const english = {
  help_center: 'Help Center',

  how_can_we_help: 'How can we help?',
  im_locked_out: "I'm Locked Out",
  get_one_time_access_code: 'Get a one-time access code',
  try_automated_health_check: 'Try our automated health check to fix common issues',
  get_on_site_help: 'Get on-site help',
  create_service_request_mgmt_team: 'Create a Service Request for your community management team',
  how_we_can_help: 'Tell us how we can help and one of our agents will get in touch',
  browse_help_articles: 'Browse Help Articles',
  view_all: 'View All',
  need_more_help: 'Need more help?',
  talk_directly_support: 'Talk directly with our Support team',
  automations_scenes_schedules: 'Automations, Scenes and Schedules',
  access_doors_entryways: 'Access Doors and Entryways',
  hub_and_network: 'Hub & Network',
  smart_devices: 'Smart Devices',
  chat_with_us: 'Chat with us',

  chat_section_title: 'We’re here to help. Chat with us',
  chat_section_description:
    'Send us a message and we’ll reply within a few hours. Chat is the fastest way to get help.',
  nudge_chat_support: 'Chat with Support',
  troubleshooting_section_title: 'Try running our troubleshooter before contacting Support',
  troubleshooting_section_description:
    'We can guide you through steps to identify and fix most issues with the same diagnostic tools used by our Support team.',

  tips_for_contact_support: 'Tips to get the most out of your time with Support',
  tip_identity_title: 'Be ready to provide identity verification',
  tip_identity_text: "We can only help authorized users. You'll need the phone and/or email listed on your lease",
  tip_time_title: 'Ensure you have enough time',
  tip_time_text: 'Depending on the issue, expect to spend 5-30 minutes with Support',
  tip_document_title: 'Document your issues',
  tip_document_text: "Make note of the issues you've experienced and any troubleshooting steps you've attempted",
  chat_support: 'Chat with Support',
  email_support: 'Email Support',
  call_support: 'Call Support',
  didnt_work: "We're sorry that didn't work.",
}

export const spanish: Record<keyof typeof english, string> = {
  help_center: 'Centro de Asistencia',

  how_can_we_help: '¿Cómo podemos ayudar?',
  im_locked_out: 'No Puedo Entrar a Mi Hogar',
  get_one_time_access_code: 'Obtén un código de acceso único',
  try_automated_health_check: 'Prueba nuestra verificación de estado automatizada para solucionar problemas comunes',
  get_on_site_help: 'Obtén ayuda en el sitio',
  create_service_request_mgmt_team: 'Crea una Solicitud de Servicio para tu equipo de administración comunitaria',
  how_we_can_help: 'Cuéntanos cómo podemos ayudarte y uno de nuestros agentes se pondrá en contacto',
  browse_help_articles: 'Explorar Artículos de Ayuda',
  view_all: 'Ver Todo',
  need_more_help: '¿Necesitas más ayuda?',
  talk_directly_support: 'Habla directamente con nuestro equipo de Soporte',
  automations_scenes_schedules: 'Automatizaciones, Ambientes y Horarios',
  access_doors_entryways: 'Puertas de Acceso y Entradas',
  hub_and_network: 'Hub y Red',
  smart_devices: 'Dispositivos Inteligentes',
  chat_with_us: 'Chatea con nosotros',

  chat_section_title: 'Estamos aquí para ayudarte. Chatea con nosotros',
  chat_section_description:
    'Envíanos un mensaje y te responderemos en unas horas. El chat es la forma más rápida de obtener ayuda.',
  nudge_chat_support: 'Chatea con Soporte',
  troubleshooting_section_title: 'Intenta ejecutar nuestro resolucionador de problemas antes de contactar Soporte',
  troubleshooting_section_description:
    'Podemos guiarte a través de los pasos para identificar y solucionar la mayoría de los problemas con las mismas herramientas de diagnóstico utilizadas por nuestro equipo de Soporte.',

  tips_for_contact_support: 'Consejos para aprovechar al máximo tu tiempo con Soporte',
  tip_identity_title: 'Prepárate para proporcionar verificación de identidad',
  tip_identity_text:
    'Sólo podemos ayudar a usuarios autorizados. Necesitarás el teléfono y/o el correo electrónico que salen en tu contrato de alquiler.',
  tip_time_title: 'Asegúrate de tener suficiente tiempo',
  tip_time_text: 'Dependiendo del problema, espera pasar entre 5 y 30 minutos con Soporte',
  tip_document_title: 'Documenta tus problemas',
  tip_document_text: 'Toma nota de los problemas que has experimentado y de las soluciones que has intentado',
  chat_support: 'Chatear con Soporte',
  email_support: 'Mandar Correo Electrónico a Soporte',
  call_support: 'Llamar a Soporte',
  didnt_work: 'Lamentamos que no haya funcionado.',
}

export const localeStrings = localise(english, spanish)
