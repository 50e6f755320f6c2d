import { useIsFormSubmitting } from '@habitra/forms'
import { useDebounce } from '@habitra/hooks'
import type { PropsWithChildren } from 'react'
import { SendingCover } from './SendingCover'
import { StartCover } from './StartCover'

interface FormCoverProps extends PropsWithChildren {
  /** Of a form that begins with a record: until then it shows what is held of it. */
  isReady?: boolean
}

/** Hides the form around it while it is sent. */
export function FormCover({ isReady = true, children }: FormCoverProps) {
  // The rules alone take no time that anybody should see.
  const isSubmitting = useIsFormSubmitting()
  const isSending = useDebounce(isSubmitting, 150) && isSubmitting
  return (
    <SendingCover isSending={isSending} size={64}>
      <StartCover isReady={isReady}>{children}</StartCover>
    </SendingCover>
  )
}
