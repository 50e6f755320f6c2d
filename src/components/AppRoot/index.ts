export { default as ErrorBoundary } from './ErrorBoundary'
export { onBanner } from './onBanner'
export { PlatformProvider } from './PlatformProvider'
export { default as ThemedStatusBar } from './ThemedStatusBar'
