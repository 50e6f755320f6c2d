/*
 * Draws one image's row: a thumbnail, then the buttons that remove and crop it. An image that is
 * still loading gets a placeholder row without buttons. If the list can be sorted, the thumbnail
 * is wrapped in a drag handle and in move actions for those who do not drag. The row keeps no
 * state: it reports through the callbacks and waits for new props.
 */
import { Crop, DraggableSolid } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { Image, View } from 'react-native'
import Sortable from 'react-native-sortables'
import { ActivityIndicator } from '../../ActivityIndicator'
import { PressableOpacity, touchReach } from '../../PressableOpacity'
import { Skeleton } from '../../Skeleton'
import { ListItemA11yWrapper } from '../../SortableList'
import { getImageSrc } from '../crop'
import { RemovableListItem } from '../RemovableListItem'
import { useUploadTexts } from '../texts'
import type { UploadImageItem } from '../types'
import { UploadListItemContainer } from '../UploadListItem'
import { useImageTexts } from './strings'

interface ImageUploadListItemProps {
  file: UploadImageItem
  /** Its place in the list, counted from 0, and how many there are. */
  index: number
  count: number
  /**
   * The list sets this only when there is more than one image. The thumbnail's actions rely on it,
   * since a single row at index 0 would still be offered "down".
   */
  canSort: boolean
  aspectRatio?: number
  maxWidth?: number
  /** Moves the image to another place. */
  onMove: (index: number) => void
  onRemoveFile: (image: UploadImageItem) => void
  onCrop: (image: UploadImageItem) => void
}

export function ImageUploadListItem({ file, index, count, onRemoveFile, onCrop, ...props }: ImageUploadListItemProps) {
  const { colors } = useTheme()
  const texts = useImageTexts()
  // Comes after the hooks, because React needs the same hooks in the same order when the image
  // finishes loading and the row is drawn in full.
  if (file.loading) return <ImageUploadListItemLoading />
  // People count from 1, so index 0 of 3 becomes "Image 1 of 3". The same name goes to the remove
  // button's wrapper, the crop button and the move actions.
  const name = texts.image(index + 1, count)
  return (
    <RemovableListItem file={file} name={name} onRemoveFile={onRemoveFile}>
      {(removeButton) => (
        <>
          <Thumbnail {...{ file, name, index, count }} {...props} />
          <View style={{ flexDirection: 'row', gap: 16 }}>
            {removeButton}
            <PressableOpacity
              role="button"
              aria-label={texts.cropNamed(name)}
              onPress={() => onCrop(file)}
              style={touchReach(10, 8)}
            >
              <Crop size={24} color={colors.iconTier4} />
            </PressableOpacity>
          </View>
        </>
      )}
    </RemovableListItem>
  )
}

type ThumbnailProps = Omit<ImageUploadListItemProps, 'onRemoveFile' | 'onCrop'> & { name: string }

/** With the handle that moves the image. */
function Thumbnail({ file, name, index, count, canSort, aspectRatio = 1.5, maxWidth, onMove }: ThumbnailProps) {
  const { colors } = useTheme()
  // The default ratio of 1.5 makes it 48 wide at a height of 32. A ratio of 4 would ask for 128
  // and is held at 96. The maxWidth prop plays no part in this size and only goes into the image's
  // address.
  const thumbnail = (
    <Image
      source={{ uri: getImageSrc(file, { maxWidth }) }}
      style={{ height: 32, aspectRatio, maxWidth: 96, borderRadius: 4, backgroundColor: colors.skeletonPrimary }}
    />
  )
  if (!canSort) return thumbnail
  return (
    <ListItemA11yWrapper
      aria-label={name}
      index={index}
      maximumIndex={count - 1}
      actions={index === 0 ? ['down'] : index + 1 === count ? ['up'] : ['up', 'down']}
      onIndexChange={onMove}
      movesStyle={{ right: 0, backgroundColor: 'transparent' }}
      style={{ flex: 1 }}
    >
      <Sortable.Handle style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <DraggableSolid size={24} color={colors.iconTier4} />
        {thumbnail}
      </Sortable.Handle>
    </ListItemA11yWrapper>
  )
}

/**
 * Keeps the measures of a finished row, 48 by 32 for the thumbnail and 24 for each icon, so that
 * little shifts when the image arrives. Spinner and thumbnail are read out as one progress bar.
 */
function ImageUploadListItemLoading() {
  const { uploading } = useUploadTexts()
  const icon = <Skeleton width={24} height={24} style={{ borderRadius: 4 }} />
  return (
    <UploadListItemContainer>
      <View
        accessible
        role="progressbar"
        aria-label={uploading}
        style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}
      >
        <ActivityIndicator size={24} />
        <Skeleton width={48} height={32} style={{ borderRadius: 4 }} />
      </View>
      <View style={{ flexDirection: 'row', gap: 16 }}>
        {icon}
        {icon}
      </View>
    </UploadListItemContainer>
  )
}
