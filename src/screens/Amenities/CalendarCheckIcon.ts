import { createDrawing } from '@habitra/icons'

/** A day in the calendar that is settled. */
export const CalendarCheckIcon = createDrawing(
  'M48 40h160a8 8 0 0 1 8 8v160a8 8 0 0 1-8 8H48a8 8 0 0 1-8-8V48a8 8 0 0 1 8-8ZM176 24v32M80 24v32M40 88h176M92 152l24 24 48-48',
)
