export { markdownText } from './markdownText'
