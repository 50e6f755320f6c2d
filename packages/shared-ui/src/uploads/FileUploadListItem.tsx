/*
 * Draws one entry of the document list, either as a placeholder while its upload runs or as a file
 * name with a button to remove it. `RemovableListItem` builds that button and swaps the whole
 * content for its question, so the entry merely decides where the button stands.
 */
import { GenericFile } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { Skeleton } from '../Skeleton'
import { Typography } from '../Typography'
import { RemovableListItem } from './RemovableListItem'
import { useUploadTexts } from './texts'
import type { UploadFileItem } from './types'
import { UploadListItemContainer } from './UploadListItem'

interface FileUploadListItemProps {
  file: UploadFileItem
  onRemoveFile: (file: UploadFileItem) => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

export function FileUploadListItem({ file, disabled, ...props }: FileUploadListItemProps) {
  const { colors } = useTheme()
  // `onRemoveFile` isn't handed on: an entry offers no removal until its upload has ended.
  if (file.loading) return <FileUploadListItemLoading disabled={disabled} style={props.style} />
  // The name grows to push the button to the far end, and shrinks to one line so that a long one
  // can't push it out.
  return (
    <RemovableListItem file={file} name={file.name} disabled={disabled} {...props}>
      {(removeButton) => (
        <>
          <GenericFile size={24} color={colors.iconTier4} />
          <Typography
            variation="regular.caption.large"
            numberOfLines={1}
            style={{ flexGrow: 1, flexShrink: 1, marginHorizontal: 12 }}
          >
            {file.name}
          </Typography>
          {removeButton}
        </>
      )}
    </RemovableListItem>
  )
}

export function FileUploadListItemLoading(props: Pick<FileUploadListItemProps, 'disabled' | 'style'>) {
  const { uploading } = useUploadTexts()
  // The spinner and the first bar are one element for screen readers, announced as an upload in
  // progress. Both squares measure 24, like the file icon and the trash icon that follow them, so
  // the row keeps its layout when the upload ends.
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
