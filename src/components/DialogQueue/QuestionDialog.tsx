import { AlertDialog, ConfirmDialog } from '@habitra/native-ui'
import { useEffect, useState } from 'react'
import type { Question } from './DialogContext'

export default function QuestionDialog({ options: { delay = 0, ...options }, isMessage, answer }: Question) {
  const [visible, setVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), delay)
    return () => clearTimeout(timer)
  }, [delay])
  const dialog = { ...options, visible, onClose: () => answer(false) }
  if (isMessage) return <AlertDialog {...dialog} alertText={options.confirmText} />
  return <ConfirmDialog {...dialog} onConfirm={() => answer(true)} />
}
