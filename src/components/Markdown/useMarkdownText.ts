import { useLateMarkdown } from './useLateMarkdown'

/** Returns a function that gives the plain text of a Markdown text. Suspends until that can be done. */
export const useMarkdownText = () => useLateMarkdown().markdownText
