import { useTheme } from '@habitra/native-ui'
import { Modal as KitModal } from '@habitra/native-ui/Modal'
import { getPhoneSystem } from '@habitra/utils'
import { useIsFocused } from '@react-navigation/native'
import type { ComponentProps } from 'react'
import { useBackLayer } from '../BrowserBack'
import { FrostedGlassBackground, type FrostedGlassBackgroundProps } from '../FrostedGlassBackground'

/** Milliseconds that a modal takes to open or close. Wait as long before opening a screen after one. */
export const defaultModalAnimationTiming = 300

/** Runs what may open another modal: iPhones show none while one is closing, and browsers lose the focus. */
export const afterModal = (action: () => void) => void setTimeout(action, defaultModalAnimationTiming + 50)

export interface ModalProps
  extends
    Omit<ComponentProps<typeof KitModal>, 'backdrop'>,
    Pick<FrostedGlassBackgroundProps, 'lightBlurType' | 'androidLightModeOpacity' | 'backgroundColor' | 'modal'> {}

const isBlurred = getPhoneSystem() === 'ios'

/**
 * The app's one layer above its screens: dialogs, drawers and menus all open in it, over frosted glass. While another
 * screen covers the one that it belongs to, as when the resident opens a notification, it is out of sight, too.
 */
export function Modal({
  animationTiming = defaultModalAnimationTiming,
  backdropOpacity = 1,
  lightBlurType = 'dark',
  androidLightModeOpacity = '80',
  backgroundColor,
  modal,
  ...props
}: ModalProps) {
  const { colors } = useTheme()
  const visible = useIsFocused() && props.visible
  useBackLayer(visible, props.onBackButtonPress)
  return (
    <KitModal
      {...props}
      visible={visible}
      animationTiming={animationTiming}
      backdropOpacity={isBlurred ? 1 : backdropOpacity}
      backdrop={
        <FrostedGlassBackground
          modal={modal}
          lightBlurType={lightBlurType}
          androidLightModeOpacity={androidLightModeOpacity}
          backgroundColor={backgroundColor ?? colors.gray925}
          removeOverlay={isBlurred}
        />
      }
    />
  )
}
