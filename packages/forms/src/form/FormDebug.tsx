/*
 * Switches the chosen debug channels on while it is mounted and logs the whole state after each of
 * its drawings.
 */
import { disableDebug, enableDebug } from '@habitra/utils'
import { useEffect } from 'react'
import { useFormState } from './accessors'
import { debugFormsState } from './debug'

/**
 * Kept outside the component so that the default `include` stays the same array; a new one at each
 * drawing would run the enabling effect again.
 */
const everything = ['state', 'values', 'errors', 'touched', 'loading', 'submitting', 'validating', 'resetting']

/** Writes what happens in the form around it to the console, in development builds. */
export function FormDebug({ include = everything }: { include?: string[] }) {
  const state = useFormState()

  useEffect(() => {
    if (!__DEV__) return
    enableDebug(include.map((word) => `te:forms:${word}`).join(','))
    console.log('Forms Debug enabled. Enabled verbose logs in chrome console to see logs.')
    return disableDebug
  }, [include])

  useEffect(() => {
    if (include.includes('state')) debugFormsState('FormDebug', 'state is', state)
  })

  return null
}
