import { useFormDirty } from '@habitra/forms'
import type { ComponentProps } from 'react'
import { Keyboard, Platform } from 'react-native'
import { PreventBackDialog } from './PreventBackDialog'

/**
 * The same in a form, which it guards while it is sent, too: what then fails is needed again. Whoever sends it leaves by the
 * handle afterwards.
 */
export const PreventFormBackDialog = (props: Omit<ComponentProps<typeof PreventBackDialog>, 'hasUnsavedChanges'>) => (
  <PreventBackDialog onOpen={closeKeyboard} {...props} hasUnsavedChanges={useFormDirty()} />
)

/** In the browser it would take the focus from the field, to which that returns after the question. */
const closeKeyboard = Platform.select({ native: Keyboard.dismiss })
