import { lazy, type ComponentType } from 'react'

/** A screen whose code loads when it is first opened: `lazyScreen(() => import('../screens/Login'), 'Login')`. */
export const lazyScreen = <Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name) =>
  lazy(async () => ({ default: (await load())[name] }))
