import type { IconProps } from '@habitra/icons'
import { keepTrying } from '@habitra/utils'
import { lazy, Suspense } from 'react'
import { View } from 'react-native'

interface SceneIconProps extends IconProps {
  /** As the platform stores it; another name shows the couch. */
  name: string | undefined
  size: number
}

/** There are so many icons to choose from that they come by themselves, into the place that is kept for them. */
export const SceneIcon = (props: SceneIconProps) => (
  <Suspense fallback={<View style={{ width: props.size, height: props.size }} />}>
    <LoadedIcon {...props} />
  </Suspense>
)

export const loadSceneIcon = () => keepTrying(() => import('./LoadedSceneIcon'))

const LoadedIcon = lazy(loadSceneIcon)
