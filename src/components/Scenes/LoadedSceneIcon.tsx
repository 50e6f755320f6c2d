import type { IconProps } from '@habitra/icons'
import { createElement } from 'react'
import { getSceneIcon } from './icons'

const LoadedSceneIcon = ({ name, ...props }: IconProps & { name: string | undefined }) =>
  createElement(getSceneIcon(name), props)

export default LoadedSceneIcon
