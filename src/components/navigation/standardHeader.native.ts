import type { StackOptions } from './options'

/** The phone draws its own header, with the app's chevron. */
export const standardHeader: StackOptions = {
  headerBackImageSource: require('../../assets/images/back.png'),
}
