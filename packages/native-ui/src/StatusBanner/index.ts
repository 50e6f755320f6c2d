export { StatusBannerProvider } from './StatusBannerProvider'
