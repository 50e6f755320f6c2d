import { View } from 'react-native'
import type { SliderA11yWrapperProps } from './types'

/** The browser's slider is reached and moved by keys as it is. */
export const SliderA11yWrapper = ({ children, style }: SliderA11yWrapperProps) => <View style={style}>{children}</View>
