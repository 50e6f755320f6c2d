import { createDrawing } from './createDrawing'

export const Bedroom = createDrawing(
  'M32 216V48h192v168M32 184h192M56 184v-40a16 16 0 0 1 16-16h112a16 16 0 0 1 16 16v40M96 128V96h64v32',
)
