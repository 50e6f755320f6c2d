export { Logo, LogoDark, LogoLight, LogoPageCenter } from './Logo'
