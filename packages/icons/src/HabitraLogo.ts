import { createDrawing } from './createDrawing'

/** A house with its door open: the mark on the page that shows while the app loads. */
export const HabitraLogo = createDrawing('M40 216V108l88-68 88 68v108M96 216v-64a32 32 0 0 1 64 0v64')
