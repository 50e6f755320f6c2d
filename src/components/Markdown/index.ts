export { Markdown } from './Markdown'
export { markdownText, useMarkdownText } from './markdownText'
