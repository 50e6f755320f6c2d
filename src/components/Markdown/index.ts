export { LeavingAppDialogProvider, useLeavingAppDialogContext } from './LeavingAppDialogProvider'
export { Markdown } from './Markdown'
export { loadMarkdown, useLateMarkdown } from './useLateMarkdown'
export { useMarkdownText } from './useMarkdownText'
