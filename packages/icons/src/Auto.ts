import { createDrawing } from './createDrawing'

export const Auto = createDrawing('M224 128a96 96 0 1 1-192 0 96 96 0 0 1 192 0ZM96 168l32-84 32 84M106 144h44')
