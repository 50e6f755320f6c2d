import { Platform } from 'react-native'

/** The mouse over what can't be pressed; the toolkit's types know only cursors of phones. */
export const notAllowed: object | undefined = Platform.select({ web: { cursor: 'not-allowed' } })
