import { ConfirmDialog } from '@habitra/native-ui'
import { useEffect, useState } from 'react'
import type { Question } from './DialogContext'

export default function QuestionDialog({ options: { delay = 0, ...options }, answer }: Question) {
  const [visible, setVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), delay)
    return () => clearTimeout(timer)
  }, [delay])
  return <ConfirmDialog {...options} visible={visible} onConfirm={() => answer(true)} onClose={() => answer(false)} />
}
