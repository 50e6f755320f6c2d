/*
 * Shows the images a field holds, or an empty area to add some, and a dialog in which they are
 * edited. One useImageUpload call serves the whole field: frame, grid, buttons and dialog take
 * their handlers from the same `upload`. The caller's onFilesChange runs when that hook hands over
 * its next images. An error is passed to the frame only while the dialog is hidden. Loading comes
 * before the images, and these before the empty area.
 */
import { Cog, Picture } from '@habitra/icons'
import { moveFocusOn } from '@habitra/utils'
import { useRef } from 'react'
import { Platform, View } from 'react-native'
import { Button } from '../../Button'
import { useImagePickerModule } from '../../Platform'
import { defaultMaxSize } from '../checks'
import { PhotoSources, UploadArea } from '../UploadArea'
import { AddMoreButton, UploadFieldFrame, UploadFieldLoading, type UploadFieldLooks } from '../UploadFieldFrame'
import { ImageGrid } from './ImageGrid'
import { ImageUploadDialog } from './ImageUploadDialog'
import { pickImages } from './pickImages'
import { useImageTexts } from './strings'
import { useImageUpload, type ImageUploadOptions } from './useImageUpload'

export interface ImageUploadFieldProps extends UploadFieldLooks, Partial<ImageUploadOptions> {
  /**
   * Partial makes the hook's options optional, so this one is declared again to stay required:
   * without it the applied images would reach nobody.
   */
  onFilesChange: ImageUploadOptions['onFilesChange']
  /** In pixels: wider images are fetched scaled down. */
  maxWidth?: number
  /** The images are still on their way. */
  isLoading?: boolean
}

/** One image or a gallery. What is added, cropped or moved in its dialog reaches the caller once it is applied. */
export function ImageUploadField({
  images = [],
  aspectRatio,
  maxWidth,
  maxSize = defaultMaxSize,
  multiple = false,
  capture = 'environment',
  onNativeSelect,
  onFilesChange,
  isLoading = false,
  disabled = false,
  ...looks
}: ImageUploadFieldProps) {
  const texts = useImageTexts()
  // When there is no picker module, the default onNativeSelect resolves to that empty value and
  // launches nothing.
  const picker = useImagePickerModule()
  const area = useRef<View>(null)
  const upload = useImageUpload({
    ...{ images, aspectRatio, maxSize, multiple, capture },
    // The caller is told first, so the new images can be drawn before the focus moves.
    // area.current is read when the timer fires, not when it is set, and so names the view that
    // stands by then.
    onFilesChange: (next) => {
      onFilesChange(next)
      // What the keyboard opened the dialog with may have made way for the images.
      setTimeout(() => moveFocusOn(area.current), DIALOG_EXIT)
    },
    onNativeSelect: onNativeSelect ?? (async (selection) => picker && pickImages(picker, selection)),
  })
  // Grid and dialog get the same values, so both show the images in one shape.
  const shape = { aspectRatio, maxWidth }
  return (
    <>
      <UploadFieldFrame
        {...looks}
        {...{ multiple, maxSize, disabled, upload }}
        ref={area}
        type="image"
        accept={accept}
        dropLabel={texts.dropImage(multiple)}
        alert={upload.visible ? undefined : upload.error}
      >
        {isLoading ? (
          <UploadFieldLoading height={multiple ? 225 : 145} />
        ) : images.length > 0 ? (
          <ImageGrid {...{ images, disabled }} {...shape} onPress={upload.onOpen} onRemoveImage={upload.onRemoveFile} />
        ) : (
          <UploadArea
            state="empty"
            emptyIcon={Picture}
            emptyLabel={texts.noImage(multiple)}
            dragDropLabel={texts.dropImage(multiple)}
            {...{ multiple, maxSize }}
            onPress={(source) => void upload.onSelectImage(source)}
            buttonProps={{ disabled }}
          />
        )}
        {multiple && images.length > 0 && (
          <View>
            <Button variation="plain" iconRight={Cog} disabled={disabled} onPress={upload.onOpen}>
              {texts.customizeGallery}
            </Button>
            {Platform.OS === 'web' ? (
              <AddMoreButton
                text={texts.addImage(multiple)}
                multiple={multiple}
                disabled={disabled}
                onPress={() => void upload.onSelectImage()}
              />
            ) : (
              <PhotoSources
                library={texts.addImage(multiple)}
                camera={texts.takePhoto(multiple)}
                disabled={disabled}
                onPress={(source) => void upload.onSelectImage(source)}
              />
            )}
          </View>
        )}
      </UploadFieldFrame>
      <ImageUploadDialog {...{ upload, multiple }} {...shape} />
    </>
  )
}

/**
 * Kept outside the component so that each render passes the same array. It is read only while
 * rendering, when the module has long been evaluated.
 */
const accept = ['image/*']

/** Milliseconds in which a dialog goes out of sight and gives the focus back. */
const DIALOG_EXIT = 400
