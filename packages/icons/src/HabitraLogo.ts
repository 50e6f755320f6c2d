import { createDrawing } from './createDrawing'

/** An H whose middle is a roof. */
export const HabitraLogo = createDrawing('M64 40v176M192 40v176M64 156l64-56 64 56', 28)
