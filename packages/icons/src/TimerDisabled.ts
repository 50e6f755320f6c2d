/*
 * Draws a timer whose slash passes through the dial's centre, 128,136.
 */
import { createDrawing } from './createDrawing'

export const TimerDisabled = createDrawing('M208 136a80 80 0 1 1-160 0 80 80 0 0 1 160 0ZM104 24h48M72 80l112 112')
