import type { IconComponent } from '@habitra/icons'
import { useBannerColors } from './colors'

export function BannerIcon({ icon: Icon }: { icon: IconComponent }) {
  const { title } = useBannerColors()
  return <Icon size={24} color={title} />
}
