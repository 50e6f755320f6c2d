/*
 * Keeps the English and Spanish words of the date fields side by side and offers them through one
 * hook.
 */
import { useOwnTexts } from '@habitra/shared-ui'

const english = {
  month: 'month',
  day: 'day',
  year: 'year',
  start: { month: 'start month', day: 'start day', year: 'start year' },
  end: { month: 'end month', day: 'end day', year: 'end year' },
  dateInput: 'Date Input',
  calendar: 'calendar',
  openCalendar: 'open calendar',
}

/**
 * Typed after `english`, so a text that is added there and forgotten here doesn't compile.
 */
const spanish: typeof english = {
  month: 'mes',
  day: 'día',
  year: 'año',
  start: { month: 'mes inicial', day: 'día inicial', year: 'año inicial' },
  end: { month: 'mes final', day: 'día final', year: 'año final' },
  dateInput: 'Entrada de Fecha',
  calendar: 'calendario',
  openCalendar: 'abrir calendario',
}

export const useDateTexts = () => useOwnTexts(english, spanish)
