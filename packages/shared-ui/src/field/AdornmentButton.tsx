import { createContext, useContext, type ComponentProps } from 'react'
import { PressableOpacity } from '../PressableOpacity'
import { adornmentReach } from './Adornment'

/** What screen readers say of a button after its name: several fields of a form have the same one. */
export const FieldDescription = createContext<{ 'aria-describedby'?: string; accessibilityHint?: string }>({})

/** A button among the icons of a field. */
export const AdornmentButton = (props: ComponentProps<typeof PressableOpacity>) => (
  <PressableOpacity role="button" {...useContext(FieldDescription)} style={adornmentReach} {...props} />
)
