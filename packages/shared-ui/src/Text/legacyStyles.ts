import { StyleSheet, type TextStyle } from 'react-native'

/** Fixed text sizes of the kit's older views, which follow no theme. */
export const title = {
  one: { fontSize: 32, lineHeight: 38 },
  two: { fontSize: 24, lineHeight: 32 },
  three: { fontSize: 20, lineHeight: 28 },
  four: { fontSize: 18, lineHeight: 24 },
  five: { fontSize: 16, lineHeight: 20 },
  six: { fontSize: 14, lineHeight: 20 },
}
export const body = {
  normal: { fontSize: 16, lineHeight: 24 },
  small: { fontSize: 12, lineHeight: 20 },
  large: { fontSize: 20, lineHeight: 28 },
}
export const caption = {
  normal: { fontSize: 12, lineHeight: 16 },
  small: { fontSize: 10, lineHeight: 16 },
  large: { fontSize: 14, lineHeight: 20 },
}
export const button = { normal: { fontSize: 16, lineHeight: 24 } }
export const listView = {
  sideAction: { fontSize: 17, lineHeight: 20, letterSpacing: -0.41, textAlign: 'center' },
} satisfies Record<string, TextStyle>
export const shared = { controls: { fontSize: 24, lineHeight: 30, letterSpacing: 0 } }

export const titleStyle = StyleSheet.create(title)
export const bodyStyle = StyleSheet.create(body)
export const captionStyle = StyleSheet.create(caption)
export const listViewStyle = StyleSheet.create(listView)
export const sharedStyle = StyleSheet.create(shared)
