import type { PropsWithChildren } from 'react'

/** Phones keep the screens below out of reach by themselves. */
export const ScreenFrame = ({ children }: PropsWithChildren) => children
