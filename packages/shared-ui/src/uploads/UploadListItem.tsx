import { TrashX } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useKitTexts } from '../kitTexts'
import { PressableOpacity, touchReach } from '../PressableOpacity'
import { Typography } from '../Typography'
import { useUploadTexts } from './texts'

interface UploadListItemContainerProps extends PropsWithChildren {
  state?: 'dragging' | 'error'
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** The frame of an entry in a list of uploads. */
export function UploadListItemContainer({ state, disabled = false, style, children }: UploadListItemContainerProps) {
  const { colors, rounding } = useTheme()
  const backgroundColor = disabled ? colors.inputSegmentedControlBackgroundDisabled : colors.backgroundRaised
  const look = {
    dragging: { borderColor: colors.primary, backgroundColor: colors.primary },
    error: { borderColor: colors.errorPrimary, backgroundColor },
    idle: { borderColor: colors.borderLow, backgroundColor },
  }[state ?? 'idle']
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          width: '100%',
          height: 48,
          paddingHorizontal: 12,
          paddingVertical: 8,
          borderWidth: 1,
          borderRadius: rounding.md,
        },
        look,
        style,
      ]}
    >
      {children}
    </View>
  )
}

interface UploadListItemConfirmRemovalProps<Item> {
  file: Item
  onRemoveFile: (file: Item) => void
  onCancelConfirmRemove: () => void
}

/** Takes the place of an entry's content while the resident is asked whether it may go. */
export function UploadListItemConfirmRemoval<Item>({
  file,
  onRemoveFile,
  onCancelConfirmRemove,
}: UploadListItemConfirmRemovalProps<Item>) {
  const { colors } = useTheme()
  const { cancel } = useKitTexts()
  const { areYouSure, remove } = useUploadTexts()
  return (
    <>
      <View role="alert" style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <TrashX size={24} color={colors.errorPrimary} />
        <Typography variation="regular.caption.large" color="errorPrimary">
          {areYouSure}
        </Typography>
      </View>
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <PressableOpacity role="button" onPress={() => onRemoveFile(file)} style={touchReach(12, 8)}>
          <Typography variation="regular.caption.large" color="errorPrimary">
            {remove}
          </Typography>
        </PressableOpacity>
        <PressableOpacity role="button" onPress={onCancelConfirmRemove} style={touchReach(12, 8)}>
          <Typography variation="regular.caption.large" color="textCaption">
            {cancel}
          </Typography>
        </PressableOpacity>
      </View>
    </>
  )
}
