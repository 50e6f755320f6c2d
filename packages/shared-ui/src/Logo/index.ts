export { LockupLogo, Logo } from './Logo'
