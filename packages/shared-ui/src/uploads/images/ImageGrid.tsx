import { Trash } from '@habitra/icons'
import { useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { Image, ScrollView, View } from 'react-native'
import { Hoverable } from '../../Hoverable'
import { PressableOpacity } from '../../PressableOpacity'
import { getImageSrc } from '../crop'
import { useUploadTexts } from '../texts'
import type { UploadImageItem } from '../types'
import { useImageTexts } from './strings'

interface ImageGridProps extends Omit<ImageGridItemProps, 'file' | 'name'> {
  images: UploadImageItem[]
}

/** In two columns where there is room. */
export function ImageGrid({ images, ...props }: ImageGridProps) {
  const { small: isNarrow } = useWindowDimensionsQuery()
  const texts = useImageTexts()
  return (
    <ScrollView
      nestedScrollEnabled
      style={images.length > 1 && { maxHeight: isNarrow ? 380 : 300 }}
      contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -8 }}
    >
      {/* By their places: a copy takes the one of its original, where the keyboard finds it again. */}
      {images.map((image, index) => (
        <View key={index} style={{ width: isNarrow ? '100%' : '50%', paddingHorizontal: 8, paddingBottom: 16 }}>
          <ImageGridItem file={image} name={texts.image(index + 1, images.length)} {...props} />
        </View>
      ))}
    </ScrollView>
  )
}

interface ImageGridItemProps {
  file: UploadImageItem
  name: string
  aspectRatio?: number
  maxWidth?: number
  disabled: boolean
  onPress: () => void
  onRemoveImage: (image: UploadImageItem) => void
}

/** A press opens the dialog for all images. A mouse can remove the one that it rests on. */
function ImageGridItem({ file, name, aspectRatio = 1.5, maxWidth, disabled, ...actions }: ImageGridItemProps) {
  const { colors } = useTheme()
  const { removeNamed } = useUploadTexts()
  return (
    <Hoverable>
      {({ hovered }) => (
        <>
          <PressableOpacity role="button" aria-label={name} disabled={disabled} onPress={() => actions.onPress()}>
            <Image
              source={{ uri: getImageSrc(file, { maxWidth }) }}
              style={{ width: '100%', aspectRatio, borderRadius: 6, backgroundColor: colors.skeletonPrimary }}
            />
          </PressableOpacity>
          {hovered && !disabled && (
            <PressableOpacity
              role="button"
              aria-label={removeNamed(name)}
              onPress={() => actions.onRemoveImage(file)}
              style={{
                position: 'absolute',
                right: 10,
                bottom: 10,
                alignItems: 'center',
                justifyContent: 'center',
                width: 50,
                height: 50,
                borderRadius: 25,
                backgroundColor: 'rgba(255, 255, 255, 0.8)',
              }}
            >
              <Trash size={32} color={colors.errorPrimary} />
            </PressableOpacity>
          )}
        </>
      )}
    </Hoverable>
  )
}
