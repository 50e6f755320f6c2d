import { createDrawing } from '@habitra/icons'

/** The bell on a reception desk. */
export const DeskBellIcon = createDrawing('M40 176a88 88 0 0 1 176 0ZM24 208h208M128 88V56M108 56h40')
