export { TermsOfServiceDialog } from './TermsOfServiceDialog'
