import { getPhoneSystem } from '@habitra/utils'
import type { ViewProps } from 'react-native'

/** What is read out as a slider. An iPhone's swipes change its value only under the role's older name. */
export const getSliderRole = (): Pick<ViewProps, 'role' | 'accessibilityRole'> =>
  getPhoneSystem() === 'ios' ? { accessibilityRole: 'adjustable' } : { role: 'slider' }
