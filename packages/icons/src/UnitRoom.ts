/*
 * Draws a rounded square from 40 to 216 on both axes, with inner lines that part off rooms.
 */
import { createDrawing } from './createDrawing'

export const UnitRoom = createDrawing(
  'M48 40h160a8 8 0 0 1 8 8v160a8 8 0 0 1-8 8h-160a8 8 0 0 1-8-8V48a8 8 0 0 1 8-8ZM40 136h64M120 40v56M168 216v-72h48',
)
