import type { PropsWithChildren } from 'react'

/** A phone puts what is below another screen out of reach by itself. */
export const ScreenFrame = ({ children }: PropsWithChildren) => children
