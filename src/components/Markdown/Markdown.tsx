import { lexer } from 'marked'
import { LeavingAppDialogProvider } from './LeavingAppDialogProvider'
import { MarkdownNodes } from './MarkdownNode'

/** A Markdown text as the app writes. Its links ask before they lead out of the app. */
export const Markdown = ({ markdown }: { markdown: string }) => (
  <LeavingAppDialogProvider>
    <MarkdownNodes tokens={lexer(markdown)} />
  </LeavingAppDialogProvider>
)
