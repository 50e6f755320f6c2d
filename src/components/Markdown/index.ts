export { LeavingAppDialogProvider, useLeavingAppDialogContext } from './LeavingAppDialogProvider'
export { Markdown } from './Markdown'
export { useMarkdownText } from './useMarkdownText'
