export { AnimatedTypography } from './AnimatedTypography'
export { Typography, type TypographyProps } from './Typography'
export { usePressableLink, type LinkAttributes, type PressableLink } from './usePressableLink'
