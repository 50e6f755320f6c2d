import type { ConfirmDialog } from '@habitra/native-ui'
import { lazyView } from '@habitra/utils'
import { createContext, Suspense, useState, type ComponentProps, type PropsWithChildren } from 'react'
import { createUseProvidedContextHook } from './createUseProvidedContextHook'

// Nobody is asked anything before the first screen: the dialog isn't part of the first script.
const QuestionDialog = lazyView(() => import('./QuestionDialog'), 'default')

interface ConfirmOptions extends Omit<ComponentProps<typeof ConfirmDialog>, 'visible' | 'onConfirm' | 'onClose'> {
  /** Milliseconds until the dialog shows, once it is its turn. */
  delay?: number
}

type MessageOptions = Pick<ConfirmOptions, 'title' | 'description' | 'confirmText' | 'delay'>

interface DialogContextValue {
  /** Asks the resident, after all who have asked before. False: cancelled or closed in any other way. */
  confirm: (options: ConfirmOptions) => Promise<boolean>
  /** Tells the resident something, when it is its turn. Ends once the dialog has been closed. */
  tell: (options: MessageOptions) => Promise<unknown>
}

const DialogContext = createContext<DialogContextValue | undefined>(undefined)

export const useDialog = createUseProvidedContextHook(DialogContext, 'DialogContext')

export interface Question {
  id: number
  options: ConfirmOptions
  /** There is nothing to choose. */
  isMessage: boolean
  answer: (confirmed: boolean) => void
}

/** Shows the questions that are asked inside, one at a time. */
export function DialogContextProvider({ children }: PropsWithChildren) {
  const [questions, setQuestions] = useState<Question[]>([])
  const [question] = questions

  const ask = (options: ConfirmOptions, isMessage: boolean) =>
    new Promise<boolean>((resolve) => {
      const id = nextId()
      const answer = (confirmed: boolean) => {
        setQuestions((asked) => asked.filter((question) => question.id !== id))
        resolve(confirmed)
      }
      setQuestions((asked) => [...asked, { id, options, isMessage, answer }])
    })
  const confirm = (options: ConfirmOptions) => ask(options, false)
  const tell = (options: MessageOptions) => ask(options, true)

  return (
    <DialogContext value={{ confirm, tell }}>
      {children}
      <Suspense>{question && <QuestionDialog key={question.id} {...question} />}</Suspense>
    </DialogContext>
  )
}

let lastId = 0
const nextId = () => ++lastId
