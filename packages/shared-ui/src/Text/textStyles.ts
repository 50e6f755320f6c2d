import { StyleSheet, type TextStyle } from 'react-native'
import { body, button, caption, title } from './legacyStyles'
import type { TextTypeName } from './typeNames'

/** Size and line height by the older style names, without a font. */
export const textStyles = StyleSheet.create<Record<TextTypeName | 'root', TextStyle>>({
  root: body.normal,
  body: {},
  bodySmall: body.small,
  bodyLarge: body.large,
  bodySemibold: body.normal,
  bodySmallSemibold: body.small,
  bodyLargeSemibold: body.large,
  title: title.one,
  title2: title.two,
  title3: title.three,
  title4: title.four,
  title5: title.five,
  title6: title.six,
  titleBold: title.one,
  title2Bold: title.two,
  title3Bold: title.three,
  title4Bold: title.four,
  title5Bold: title.five,
  title6Bold: title.six,
  caption: caption.normal,
  captionSmall: caption.small,
  captionLarge: caption.large,
  captionSemibold: caption.normal,
  captionSmallSemibold: caption.small,
  captionLargeSemibold: caption.large,
  button: button.normal,
})
