import { createElement, type ComponentType, type PropsWithChildren } from 'react'

interface WrapProps<Props extends object> extends PropsWithChildren {
  component?: ComponentType<Props>
  componentProps?: Props
}

/** Puts its children into a component that may not exist. */
export const Wrap = <Props extends object>({ component, componentProps, children }: WrapProps<Props>) =>
  component ? createElement(component, componentProps, children) : <>{children}</>
