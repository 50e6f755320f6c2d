import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics'
import type { Haptics } from './types'

export const haptics: Haptics = { light: () => void impactAsync(ImpactFeedbackStyle.Light) }
