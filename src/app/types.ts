import type { PropsWithChildren, ReactNode } from 'react'

export type GestureRootComponent = (props: PropsWithChildren) => ReactNode
