import { useFieldValue } from '@habitra/forms'
import { CharacterCount } from '@habitra/native-ui'
import { useDeferredValue } from 'react'

/** Alone follows each letter, and only once the letter itself stands, so that nobody waits for it while typing. */
export const FieldLength = ({ name, maxLength }: { name: string; maxLength: number }) => (
  <CharacterCount currentCount={useDeferredValue(useFieldValue<string>(name))?.length} maxCount={maxLength} />
)
