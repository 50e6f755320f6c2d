import { useModalState } from '@habitra/hooks'
import { Information } from '@habitra/icons'
import { getRingRoom, PressableOpacity, useTheme } from '@habitra/native-ui'
import { useId, type ReactNode } from 'react'
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native'
import { BottomDrawer } from './BottomDrawer'

interface InfoDrawerProps {
  /** What the drawer explains. */
  children: ReactNode
  'aria-label': string
  maxHeight?: number
  /** Of the icon's press area. */
  style?: StyleProp<ViewStyle>
}

/** A small icon that opens an explanation. */
export function InfoDrawer({ children, 'aria-label': label, maxHeight, style }: InfoDrawerProps) {
  const { colors } = useTheme()
  const ring = getRingRoom()
  const { visible, onOpen, onClose } = useModalState()
  const textID = useId()
  return (
    <>
      <PressableOpacity role="button" aria-label={label} onPress={onOpen} style={style}>
        <Information size={20} color={colors.mutedTextGrayscale} />
      </PressableOpacity>
      <BottomDrawer
        visible={visible}
        onClose={onClose}
        maxHeight={maxHeight}
        aria-label={label}
        aria-describedby={textID}
      >
        <ScrollView style={{ flexGrow: 0, ...ring.outside }} contentContainerStyle={ring.inside}>
          <View id={textID}>{children}</View>
        </ScrollView>
      </BottomDrawer>
    </>
  )
}
