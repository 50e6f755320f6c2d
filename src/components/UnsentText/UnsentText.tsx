import { useFieldValue } from '@habitra/forms'
import { Typography } from '@habitra/native-ui'
import { useEffect, useEffectEvent } from 'react'
import { crashReporting } from '../../bridges/crashReporting'

/** What was written before the field went stays, to be read and copied. */
export const UnsentText = ({ text }: { text: string }) =>
  text !== '' && (
    <crashReporting.Masked>
      <Typography selectable>{text}</Typography>
    </crashReporting.Masked>
  )

interface EndOfFormProps {
  name: string
  onEnd?: (unsent: string) => void
}

/** Stands in a form, and hands on what its field `name` holds when it goes from the screen, as with its record. */
export function EndOfForm({ name, onEnd }: EndOfFormProps) {
  const text = useFieldValue<string>(name) ?? ''
  const end = useEffectEvent(() => onEnd?.(text))
  useEffect(() => () => end(), [])
  return null
}
