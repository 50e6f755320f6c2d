import { ConfirmDialog } from '@habitra/native-ui'
import { createContext, useEffect, useState, type ComponentProps, type PropsWithChildren } from 'react'
import { createUseProvidedContextHook } from './createUseProvidedContextHook'

export interface ConfirmOptions extends Omit<
  ComponentProps<typeof ConfirmDialog>,
  'visible' | 'onConfirm' | 'onClose'
> {
  /** Milliseconds until the dialog shows, once it is its turn. */
  delay?: number
}

interface DialogContextValue {
  /** Asks the resident, after all who have asked before. False: cancelled or closed in any other way. */
  confirm: (options: ConfirmOptions) => Promise<boolean>
}

const DialogContext = createContext<DialogContextValue | undefined>(undefined)

export const useDialog = createUseProvidedContextHook(DialogContext, 'DialogContext')

interface Question {
  id: number
  options: ConfirmOptions
  answer: (confirmed: boolean) => void
}

/** Shows the questions of the whole app, one at a time. */
export function DialogContextProvider({ children }: PropsWithChildren) {
  const [questions, setQuestions] = useState<Question[]>([])
  const [question] = questions

  const confirm = (options: ConfirmOptions) =>
    new Promise<boolean>((resolve) => {
      const id = nextId()
      const answer = (confirmed: boolean) => {
        setQuestions((asked) => asked.filter((question) => question.id !== id))
        resolve(confirmed)
      }
      setQuestions((asked) => [...asked, { id, options, answer }])
    })

  return (
    <DialogContext value={{ confirm }}>
      {children}
      {question && <QuestionDialog key={question.id} {...question} />}
    </DialogContext>
  )
}

let lastId = 0
const nextId = () => ++lastId

function QuestionDialog({ options: { delay = 0, ...options }, answer }: Question) {
  const [visible, setVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), delay)
    return () => clearTimeout(timer)
  }, [delay])
  return <ConfirmDialog {...options} visible={visible} onConfirm={() => answer(true)} onClose={() => answer(false)} />
}
