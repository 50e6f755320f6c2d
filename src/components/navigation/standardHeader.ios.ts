import type { StackOptions } from './options'

/** An iPhone draws its own header, with the app's chevron. */
export const standardHeader: StackOptions = {
  headerBackImageSource: require('../../assets/images/back.png'),
}
