import { View, type ViewProps } from 'react-native'
import { useKitTexts } from '../kitTexts'

/** Around what stands for content that loads, and speaks for it: a screen reader hears nothing of shapes that pulse. */
export const WhileLoading = (props: ViewProps) => (
  <View accessible role="progressbar" aria-label={useKitTexts().loading} {...props} />
)
