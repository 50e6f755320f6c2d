export { Markdown } from './Markdown'
export { useMarkdownText } from './useMarkdownText'
