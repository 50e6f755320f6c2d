import { getPhoneSystem } from '@habitra/utils'
import { AndroidHaptics, ImpactFeedbackStyle } from 'expo-haptics'
import { ownModule } from '../ownModule'
import type { Haptics } from './types'

interface HapticsModule {
  impactAsync: (style: ImpactFeedbackStyle) => Promise<void>
  performHapticsAsync: (type: AndroidHaptics) => Promise<void>
}

const module = ownModule<HapticsModule>('ExpoHaptics')

export const haptics: Haptics = {
  // On Android an impact would ignore the setting for touch feedback.
  light: () =>
    void (getPhoneSystem() === 'ios'
      ? module?.impactAsync(ImpactFeedbackStyle.Light)
      : module?.performHapticsAsync(AndroidHaptics.Virtual_Key)),
}
