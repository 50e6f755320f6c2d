import { useIsFormSubmitting } from '@habitra/forms'
import { useDebounce } from '@habitra/hooks'
import type { PropsWithChildren } from 'react'
import { SendingCover } from './SendingCover'

/** Hides the form around it while it is sent. */
export function FormCover({ children }: PropsWithChildren) {
  // The rules alone take no time that anybody should see.
  const isSubmitting = useIsFormSubmitting()
  const isSending = useDebounce(isSubmitting, 150) && isSubmitting
  return (
    <SendingCover isSending={isSending} size={64}>
      {children}
    </SendingCover>
  )
}
