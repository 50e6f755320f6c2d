import { createDrawing } from './createDrawing'
import { houseOutline } from './houseOutline'

/** A house with its door open: the mark on the page that shows while the app loads. */
export const HabitraLogo = createDrawing(houseOutline.join(''))
