import { useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren, Ref } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useKitTexts } from '../kitTexts'
import { useModalComponent } from '../Platform'
import { Pressable } from '../PressableOpacity'
import { Wrap } from '../Wrap'
import { useOmniSearchTexts } from './strings'

interface OmniSearchContainerProps extends PropsWithChildren {
  ref?: Ref<View>
  visible: boolean
  onClose: () => void
}

/** The dialog of the search, above everything. */
export function OmniSearchContainer({ ref, visible, onClose, children }: OmniSearchContainerProps) {
  const { colors, rounding, shadows } = useTheme()
  const { close } = useKitTexts()
  const { open } = useOmniSearchTexts()
  const { small: isNarrow } = useWindowDimensionsQuery()
  const Modal = useModalComponent()
  if (!Modal) return null
  const corners = { borderRadius: rounding.xl }
  return (
    <Wrap
      component={Modal}
      componentProps={{
        visible,
        onBackdropPress: onClose,
        onBackButtonPress: onClose,
        backdropOpacity: 0.8,
        'aria-label': open,
        style: isNarrow && styles.top,
      }}
    >
      <View
        style={[
          styles.dialog,
          { width: isNarrow ? '100%' : 600, marginTop: Platform.OS === 'web' ? 0 : 48 },
          corners,
          shadows.omnisearch,
        ]}
      >
        <View ref={ref} style={[styles.surface, corners, { backgroundColor: colors.backgroundRaised }]}>
          {children}
        </View>
      </View>
      {/* Lies behind the dialog and comes second, so that the keyboard begins in the search. */}
      <Pressable role="button" aria-label={close} tabIndex={-1} onPress={onClose} style={styles.outside} />
    </Wrap>
  )
}

const styles = StyleSheet.create({
  top: { justifyContent: 'flex-start' },
  dialog: { flexShrink: 1, zIndex: 1 },
  surface: { flexShrink: 1, overflow: 'hidden' },
  outside: { ...StyleSheet.absoluteFill, zIndex: 0 },
})
