/*
 * Holds the marketplace's wording in English and Spanish under the same keys and joins both tables
 * through `localise`. Most keys begin with the service that they describe, followed by the part of
 * the page: a name, an introduction, a continuation, a list title or a numbered benefit.
 * Benefits.tsx reads only the heading's pattern from here itself and gets the service's name and
 * texts through its route parameters.
 */
import { localise } from '../../utils/localeStrings'

/**
 * Not every service has every part: Alexa and Google have no continuation, while Livly and
 * Greystar have neither a list title nor benefits. The Benefits screen copes with such gaps by
 * leaving out what it isn't given. The double quotes inside the benefits belong to the text and
 * are shown. `{0}` in `benefits_of` is the place for the service's name and has to be spelled
 * exactly so for `formatString` to find it.
 */
export const english = {
  alexa_name: 'Amazon Alexa',
  alexa_benefits_intro:
    'Linking your Amazon Alexa account with Habitra gives you the ability to manage your Habitra devices using simple voice commands. You can even create routines to automate your day to day.',
  examples_benefits_list_title: 'Here are a few examples to get you started:',
  alexa_benefit_1: '"Turn off the kitchen light"',
  alexa_benefit_2: '"Unlock the front door"',
  alexa_benefit_3: '"Set the thermostat temperature to 72 degrees"',
  google_assistant_name: 'Google Assistant',
  google_benefits_intro:
    'Linking your Google Home account with Habitra gives you the ability to manage your Habitra devices using simple voice commands.',
  google_benefit_1: '"Turn off the bedroom light"',
  google_benefit_2: '"Lock my front door"',
  google_benefit_3: '"What’s the thermostat set to?"',
  ring_name: 'Ring',
  ring_benefits_intro:
    'Linking your Ring account allows you to seamlessly control and manage all of your Ring devices within the Habitra app, simplifying your home automation needs.',
  ring_benefits_list_title: 'Ring Capabilities Include:',
  ring_benefit_1: '"Access your live video feed at any time and watch recorded clips"',
  ring_benefit_2: '"Two way audio communication with visitors"',
  ring_benefit_3: '"Receive push notifications for ding, motion, and low battery alerts"',
  livly_name: 'Livly',
  livly_benefits_intro:
    "Livly's all-in-one apartment app makes every interaction with your community convenient and accessible from your mobile device to deliver you the best living experience.",
  livly_benefits_continued:
    "Engage with your neighbors through your building's own custom community feed, pay rent securely, manage your packages plus countless other features, all in one place.",
  greystar_name: 'Greystar',
  greystar_benefits_intro:
    'The Greystar Resident App provides a convenient way to pay rent, submit maintenance orders with photos, and communicate with your apartment community all from your mobile phone.',
  greystar_benefits_continued:
    'Residents have the ability to pay rent with a single tap, manage one-time or recurring rent payments and receive rent reminder push notifications with the app.',
  benefits_of: 'Benefits of {0}',
}

/**
 * The type checks that every key is there, but not what the text contains. A translation of
 * `benefits_of` that lost its `{0}` would compile and show a heading without the service's name.
 * With it, Livly gives "Beneficios de Livly". Names can differ between the languages, as
 * `google_assistant_name` does, so they can't serve as keys: the logo is looked up by the fixed
 * `icon.type` instead.
 */
export const spanish: Record<keyof typeof english, string> = {
  alexa_name: 'Amazon Alexa',
  alexa_benefits_intro:
    'Vincular tu cuenta de Amazon Alexa con Habitra te brinda la habilidad de administrar tus dispositivos de Habitra mediante simples comandos de voz. Incluso puedes crear rutinas para automatizar tu día a día.',
  examples_benefits_list_title: 'Aquí hay algunos ejemplos para comenzar:',
  alexa_benefit_1: '"Apaga la luz de la cocina"',
  alexa_benefit_2: '"Desbloquea la puerta principal."',
  alexa_benefit_3: '"Pon la temperatura del termostato a 72 grados."',
  google_assistant_name: 'Asistente de Google',
  google_benefits_intro:
    'Vincular tu cuenta de Google Home con Habitra te brinda la habilidad de administrar tus dispositivos de Habitra mediante simples comandos de voz.',
  google_benefit_1: '"Apaga la luz del dormitorio"',
  google_benefit_2: '"Bloque la puerta de entrada"',
  google_benefit_3: '"¿En qué está configurado el termostato?"',
  ring_name: 'Ring',
  ring_benefits_intro:
    'Vincular tu cuenta Ring te permite controlar y administrar sin problemas todos tus dispositivos Ring dentro de la aplicación de Habitra, simplificando tus necesidades de automatización del hogar.',
  ring_benefits_list_title: 'Las capacidades de Ring incluyen:',
  ring_benefit_1: '"Acceso a tu transmisión de video en vivo en cualquier momento y ver clips grabados"',
  ring_benefit_2: '"Comunicación de audio bidireccional con visitantes"',
  ring_benefit_3: '"Recibe notificaciones automáticas de alertas de timbre, movimiento y batería baja"',
  livly_name: 'Livly',
  livly_benefits_intro:
    'La aplicación de apartamentos todo en uno de Livly hace que cada interacción con tu comunidad sea conveniente y accesible desde tu dispositivo móvil para brindarte la mejor experiencia de vida.',
  livly_benefits_continued:
    'Interactúa con tus vecinos a través del canal comunitario personalizado de tu edificio, paga el alquiler de forma segura, administra tus paquetes y muchas otras funciones, todo en un solo lugar.',
  greystar_name: 'GreyStar',
  greystar_benefits_intro:
    'La aplicación de Residentes de Greystar ofrece una manera conveniente de pagar el alquiler, enviar órdenes de mantenimiento con fotografías y comunicarte con tu comunidad de apartamentos, todo desde tu teléfono móvil.',
  greystar_benefits_continued:
    'Los residentes tienen la habilidad de pagar el alquiler con un solo toque, administrar pagos de alquiler únicos o recurrentes y recibir notificaciones automáticas de recordatorio de alquiler con la aplicación.',
  benefits_of: 'Beneficios de {0}',
}

/**
 * Benefits.tsx takes `formatString` from this object as well as the texts, so a replacement for
 * `localise` would have to offer that function, too. Both tables are constants and must stand
 * above this line, which runs as soon as the module is loaded.
 */
export const localeStrings = localise(english, spanish)
