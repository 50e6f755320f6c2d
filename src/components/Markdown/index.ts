export { LeavingAppDialogProvider, useLeavingAppDialogContext } from './LeavingAppDialogProvider'
export { Markdown } from './Markdown'
export { useLateMarkdown } from './useLateMarkdown'
export { useMarkdownText } from './useMarkdownText'
