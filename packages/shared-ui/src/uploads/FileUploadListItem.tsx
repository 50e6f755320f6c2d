import { GenericFile, TrashX } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { usePrevious } from '@habitra/hooks'
import { moveFocusOn } from '@habitra/utils'
import { useLayoutEffect, useRef } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { PressableOpacity, touchReach } from '../PressableOpacity'
import { Skeleton } from '../Skeleton'
import { Typography } from '../Typography'
import { useUploadTexts } from './texts'
import type { UploadFileItem } from './types'
import { UploadListItemConfirmRemoval, UploadListItemContainer } from './UploadListItem'
import { useConfirmRemove } from './useConfirmRemove'

interface FileUploadListItemProps {
  file: UploadFileItem
  onRemoveFile: (file: UploadFileItem) => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

export function FileUploadListItem({ file, onRemoveFile, disabled, style }: FileUploadListItemProps) {
  const { colors } = useTheme()
  const texts = useUploadTexts()
  const row = useRef<View>(null)
  const { showConfirm, onConfirmRemove, onCancelConfirmRemove } = useConfirmRemove()
  const wasAsked = usePrevious(showConfirm)
  // The button that was pressed has gone.
  useLayoutEffect(() => {
    if (wasAsked !== undefined && wasAsked !== showConfirm) moveFocusOn(row.current)
  })
  if (file.loading) return <FileUploadListItemLoading {...{ disabled, style }} />
  return (
    <View ref={row} style={style}>
      <UploadListItemContainer disabled={disabled}>
        {showConfirm && !disabled ? (
          <UploadListItemConfirmRemoval {...{ file, onRemoveFile, onCancelConfirmRemove }} />
        ) : (
          <>
            <GenericFile size={24} color={colors.iconTier4} />
            <Typography
              variation="regular.caption.large"
              numberOfLines={1}
              style={{ flexGrow: 1, flexShrink: 1, marginHorizontal: 12 }}
            >
              {file.name}
            </Typography>
            <PressableOpacity
              role="button"
              aria-label={texts.removeNamed(file.name)}
              disabled={disabled}
              onPress={onConfirmRemove}
              style={touchReach(10)}
            >
              <TrashX size={24} color={disabled ? colors.iconDisabled : colors.errorPrimary} />
            </PressableOpacity>
          </>
        )}
      </UploadListItemContainer>
    </View>
  )
}

export function FileUploadListItemLoading(props: Pick<FileUploadListItemProps, 'disabled' | 'style'>) {
  const { uploading } = useUploadTexts()
  return (
    <UploadListItemContainer {...props}>
      <View
        accessible
        role="progressbar"
        aria-label={uploading}
        style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}
      >
        <ActivityIndicator size={24} />
        <Skeleton textVariation="regular.body.medium" width={110} style={{ borderRadius: 4 }} />
      </View>
      <Skeleton width={24} height={24} style={{ borderRadius: 4 }} />
    </UploadListItemContainer>
  )
}
