/*
 * Draws a cable bar with angled ends above a seat on a post.
 */
import { createDrawing } from './createDrawing'

export const PulldownBar = createDrawing('M128 24v48M32 104l28-32h136l28 32M80 160h96M128 160v56M88 216h80')
