export { CallButton, HangUpButton } from './CallButton'
export { localeStrings as callTexts } from './strings'
