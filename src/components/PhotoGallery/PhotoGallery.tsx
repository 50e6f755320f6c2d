import { useModalState } from '@habitra/hooks'
import { Close } from '@habitra/icons'
import { PressableOpacity, touchReach, Typography, useTheme } from '@habitra/native-ui'
import { hexToRgba } from '@habitra/utils'
import { useState } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { common } from '../../utils/strings'
import { Modal } from '../Modal'
import { localeStrings } from './strings'
import { SwipeableGalleryImages } from './SwipeableGalleryImages'

interface PhotoGalleryProps {
  /** Their addresses. */
  photos: readonly string[]
  /** Of the frame, which needs a height. */
  style: StyleProp<ViewStyle>
}

/** Photos to swipe through; a tap shows them over the whole screen. */
export function PhotoGallery({ photos, style }: PhotoGalleryProps) {
  const { colors, colorByMode } = useTheme()
  const { top, bottom } = useSafeAreaInsets()
  const [index, setIndex] = useState(0)
  const viewer = useModalState()
  if (photos.length === 0) return null

  const pager = { photos, index, setIndex }
  const label = photos.length > 1 && `${index + 1}/${photos.length}`
  return (
    <View style={style}>
      <SwipeableGalleryImages {...pager} variant="inline" onPress={viewer.onOpen} />
      {label && <LabelBox label={label} style={{ bottom: 10, right: 10 }} />}
      <Modal
        visible={viewer.visible}
        onBackButtonPress={viewer.onClose}
        modal
        lightBlurType="xlight"
        backgroundColor={colorByMode('white', 'gray925')}
        aria-label={localeStrings.photos}
        style={{ width: '100%', height: '100%', paddingTop: top, paddingBottom: bottom }}
      >
        <SwipeableGalleryImages {...pager} variant="expanded" />
        <PressableOpacity
          role="button"
          aria-label={common.localeStrings.close}
          hitSlop={32}
          onPress={viewer.onClose}
          style={[touchReach(16), { position: 'absolute', top: top + 16, left: 16 }]}
        >
          <Close size={24} color={colors.textPrimary} />
        </PressableOpacity>
        {label && <LabelBox expanded label={label} style={{ top: top + 16, right: 16 }} />}
      </Modal>
    </View>
  )
}

interface LabelBoxProps {
  label: string
  expanded?: boolean
  style: ViewStyle
}

/** Says which photo shows. Screen readers hear it with the photo. */
function LabelBox({ label, expanded = false, style }: LabelBoxProps) {
  const { colors, isDarkMode } = useTheme()
  const isInverse = isDarkMode && !expanded
  return (
    <View
      aria-hidden
      style={{
        position: 'absolute',
        borderRadius: 4,
        paddingHorizontal: 12,
        paddingVertical: 2,
        backgroundColor: hexToRgba(isInverse ? colors.primaryInverse : colors.primary, 0.75),
        pointerEvents: 'none',
        ...style,
      }}
    >
      <Typography variation="semibold.caption.medium" color={isInverse ? 'textPrimary' : 'textPrimaryInverse'}>
        {label}
      </Typography>
    </View>
  )
}
