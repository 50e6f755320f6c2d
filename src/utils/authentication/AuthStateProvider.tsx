import { useEffect, type ComponentType } from 'react'
import { useAuthState } from './hooks'
import { runAuthStateStep } from './steps'

interface Props<ComponentProps extends object> {
  Component: ComponentType<ComponentProps>
  props: ComponentProps
}

/** Drives the sign-in state, and mounts the component anew at every change, so that nothing on screen outlives it. */
export function AuthStateProvider<ComponentProps extends object>({ Component, props }: Props<ComponentProps>) {
  const state = useAuthState()

  useEffect(() => {
    void runAuthStateStep(state)
  }, [state])

  return <Component key={state} {...props} />
}
