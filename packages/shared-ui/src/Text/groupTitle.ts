import { Platform } from 'react-native'

/** For the title above a group that has it as its `aria-label`: the browser says it with the group, phones only here. */
export const groupTitle = { 'aria-hidden': Platform.OS === 'web' }
