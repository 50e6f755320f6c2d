import { useFormDirty } from '@habitra/forms'
import type { ComponentProps } from 'react'
import { PreventBackDialog } from './PreventBackDialog'

/**
 * `PreventBackDialog` for a form. It asks also while the form is being sent, since a request that fails leaves the values
 * unsaved. After a success the form leaves by the dialog's handle.
 */
export const PreventFormBackDialog = (props: Omit<ComponentProps<typeof PreventBackDialog>, 'hasUnsavedChanges'>) => (
  <PreventBackDialog {...props} hasUnsavedChanges={useFormDirty()} />
)
