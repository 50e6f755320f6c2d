/*
 * Keeps open questions in a queue in jotai's default store, where `prompt` can write from outside
 * React. `PromptHost` shows the first and must read that same store; while none is mounted,
 * promises stay pending.
 */
import { lazyView } from '@habitra/utils'
import { atom, getDefaultStore, useAtomValue } from 'jotai'
import { Suspense } from 'react'
import type { Prompt, PromptButton } from './types'

export interface Question {
  title: string
  message: string
  buttons: readonly PromptButton[]
  answer: (text: string) => void
}

const questionsAtom = atom<readonly Question[]>([])

/** Browsers have no alerts with buttons of one's own: `PromptHost` draws one. */
export const prompt: Prompt = (title, message, buttons) =>
  new Promise((resolve) => {
    const { set } = getDefaultStore()
    const answer = (text: string) => {
      // Removes by identity, so of two questions with equal texts only the answered one goes and
      // the next comes up.
      set(questionsAtom, (asked) => asked.filter((other) => other !== question))
      resolve(text)
    }
    const question: Question = { title, message, buttons, answer }
    set(questionsAtom, (asked) => [...asked, question])
  })

const PromptDialog = lazyView(() => import('./PromptDialog'), 'default')

export function PromptHost() {
  const [question] = useAtomValue(questionsAtom)
  return <Suspense>{question && <PromptDialog {...question} />}</Suspense>
}
