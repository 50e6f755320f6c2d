import { Platform } from 'react-native'

/**
 * For the content of a list of cards. A browser then lays out a card that changes without the others; within a flexible
 * box it measures them all again, which held up the answer to a tap.
 */
export const stackedCards: object = Platform.select({ web: { display: 'block' }, default: {} })
