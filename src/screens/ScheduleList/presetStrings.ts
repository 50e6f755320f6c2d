import { localise } from '../../utils/localeStrings'

const english = {
  customSchedule: 'Custom Schedule',
  customScheduleDescription: "Create your own schedule that's personalized to you and your home",
  communityPreset: 'Community Preset',
  communityPresetDescription: 'Select an energy-saving preset recommended by your community',
  weekend: 'Weekend',
  active: 'ACTIVE',
  infoTitle: 'Learn More About Our Energy-Saving Community Presets',
  infoBody:
    "Curious about our community's energy-saving HVAC schedules? These Community Presets are set to optimize heating and cooling across all homes. By working together to align our energy use, we collectively cut down on consumption. This means lower utility bills for you and a stronger community commitment to responsible energy use.",
  infoLink: 'Discover the power of schedules',
}

const spanish: Record<keyof typeof english, string> = {
  customSchedule: 'Horario Personalizado',
  customScheduleDescription: 'Crea tu propio horario personalizado para ti y tu hogar',
  communityPreset: 'Community Preset',
  communityPresetDescription: 'Selecciona un ajuste de ahorro de energía recomendado por tu comunidad',
  weekend: 'Fin de Semana',
  active: 'ACTIVO',
  infoTitle: 'Descubre como ahorrar energría con los Horarios de tu Comunidad',
  infoBody:
    '¿Te interesa conocer los horarios de climatización (HVAC) de tu comunidad para ahorrar energía? Estos horarios comunitarios están diseñados para optimizar la calefacción y la refrigeración en todos los hogares. Al trabajar en conjunto para moderar nuestro uso de energía, reducimos el consumo de forma colectiva. Para ti, esto significa un ahorro en tus facturas y un compromiso comunitario más fuerte con el uso responsable de la energía.',
  infoLink: 'Descubre el poder de los horarios',
}

/** About new schedules, and those that the community recommends. */
export const presetStrings = localise(english, spanish)
