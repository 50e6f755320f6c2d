export type { StatusKind } from './status'
export { StatusBanner, type StatusBannerProps } from './StatusBanner'
export {
  StatusBannerContext,
  StatusBannerProvider,
  useStatusBanner,
  type ShownStatusBanner,
  type StatusBannerOptions,
  type StatusBannerProviderProps,
} from './StatusBannerProvider'
