export { prompt, PromptHost } from './prompt'
