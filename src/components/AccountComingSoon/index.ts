export { AccountComingSoon } from './AccountComingSoon'
