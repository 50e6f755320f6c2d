import { createElement } from 'react'
import { View } from 'react-native'
import type { VideoView } from './types'

/** The player in the tree, with what it was given. */
export const Video: VideoView = (props) => createElement(View, { ...props, testID: 'video' } as object)
