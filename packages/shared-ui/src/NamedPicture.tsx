import { Platform, View, type ViewProps } from 'react-native'

/** Has screen readers say what a picture tells those who see it: inside of a button with the button's texts. */
export const NamedPicture = (props: ViewProps & { 'aria-label': string }) => (
  <View
    role="img"
    // Phones leave out views that only lay out, and their names with them.
    collapsable={false}
    // An iPhone says no other name outside of a button. In a button of an Android phone it would stand apart.
    accessible={Platform.OS === 'ios'}
    {...props}
  />
)
