import { useFormDirty } from '@habitra/forms'
import type { ComponentProps } from 'react'
import { PreventBackDialog } from './PreventBackDialog'

/**
 * The same in a form, which it guards while it is sent, too: what then fails is needed again. Whoever sends it leaves by the
 * handle afterwards.
 */
export const PreventFormBackDialog = (props: Omit<ComponentProps<typeof PreventBackDialog>, 'hasUnsavedChanges'>) => (
  <PreventBackDialog {...props} hasUnsavedChanges={useFormDirty()} />
)
