import type { ReactNode } from 'react'

/** Tells its content whether the mouse rests on it. */
export type HoverableComponent = (props: { children: (state: { hovered: boolean }) => ReactNode }) => ReactNode
