export { AnimatedTypography } from './AnimatedTypography'
export { Typography, type TypographyProps } from './Typography'
export { usePressableLink, type LinkAttributes } from './usePressableLink'
