import { useEffect } from 'react'
import { useFormState } from './accessors'
import { debugFormsState, disableDebug, enableDebug } from './debug'

const everything = ['state', 'values', 'errors', 'touched', 'loading', 'submitting', 'validating', 'resetting']

/** Writes what happens in the form around it to the console, in development builds. */
export function FormDebug({ include = everything }: { include?: string[] }) {
  const state = useFormState()

  useEffect(() => {
    enableDebug(include.map((word) => `te:forms:${word}`).join(','))
    return disableDebug
  }, [include])

  useEffect(() => {
    if (include.includes('state')) debugFormsState('FormDebug', 'state is', state)
  })

  return null
}
