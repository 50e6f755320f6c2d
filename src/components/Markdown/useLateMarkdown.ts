import { keepTrying } from '@habitra/utils'
import { use } from 'react'
import type * as reader from './markdownText'

let loading: Promise<typeof reader> | undefined

/** The one way to the library: a second one would have it loaded with the first late script, for everybody. */
export const loadMarkdown = () => (loading ??= keepTrying(() => import('./markdownText')))

/** Suspends the view until there is something that reads Markdown. */
export const useLateMarkdown = () => use(loadMarkdown())
