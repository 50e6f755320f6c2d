/*
 * Creates the debug channel of forms and its `state` branch.
 */
import { createDebug } from '@habitra/utils'

export const debugForms = createDebug('te:forms')
export const debugFormsState = debugForms.extend('state')
