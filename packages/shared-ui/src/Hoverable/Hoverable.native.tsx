/*
 * Draws the content as not hovered, with no view around it.
 */
import type { HoverableComponent } from './types'

export const Hoverable: HoverableComponent = ({ children }) => children({ hovered: false })
