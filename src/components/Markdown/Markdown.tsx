import { Suspense } from 'react'
import { LeavingAppDialogProvider } from './LeavingAppDialogProvider'
import { MarkdownNodes } from './MarkdownNode'
import { useLateMarkdown } from './useLateMarkdown'

/** A Markdown text as the app writes. Its links ask before they lead out of the app. */
export const Markdown = ({ markdown }: { markdown: string }) => (
  <LeavingAppDialogProvider>
    <Suspense>
      <Content markdown={markdown} />
    </Suspense>
  </LeavingAppDialogProvider>
)

const Content = ({ markdown }: { markdown: string }) => <MarkdownNodes tokens={useLateMarkdown().lexer(markdown)} />
