import { Plus } from '@habitra/icons'
import { useKeptFocus, useWindowDimensionsQuery } from '@habitra/hooks'
import { useId } from 'react'
import { Platform, ScrollView, useWindowDimensions, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { Button } from '../../Button'
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../../Dialog'
import { Popover, PopoverPanel } from '../../Popover'
import { PhotoSources } from '../UploadArea'
import { UploadError } from '../UploadError'
import { ApplyOrCancel } from './ApplyOrCancel'
import { ImageUploadCropView } from './ImageUploadCropView'
import { ImageUploadList } from './ImageUploadList'
import { useImageTexts } from './strings'
import type { useImageUpload } from './useImageUpload'

interface ImageUploadDialogProps {
  upload: ReturnType<typeof useImageUpload>
  multiple: boolean
  aspectRatio?: number
  maxWidth?: number
}

/** Where images are added, put in order, cropped and removed before their field gets them. */
export function ImageUploadDialog(props: ImageUploadDialogProps) {
  const { visible, onCloseDialog } = props.upload
  const { small: isNarrow } = useWindowDimensionsQuery()
  const { height } = useWindowDimensions()
  const id = useId()
  const [titleID, descriptionID] = [`${id}title`, `${id}desc`]
  const content = <Content {...props} titleID={titleID} descriptionID={descriptionID} />
  return isNarrow || Platform.OS !== 'web' ? (
    <Popover visible={visible} onClose={onCloseDialog} aria-labelledby={titleID}>
      <PopoverPanel style={{ maxHeight: 0.85 * height, paddingVertical: 0 }}>{content}</PopoverPanel>
    </Popover>
  ) : (
    <Dialog visible={visible} onClose={onCloseDialog} titleID={titleID} descriptionID={descriptionID}>
      <DialogContent style={{ flexShrink: 1, paddingHorizontal: 16 }}>{content}</DialogContent>
    </Dialog>
  )
}

interface ContentProps extends ImageUploadDialogProps {
  titleID: string
  descriptionID: string
}

function Content({ upload, multiple, aspectRatio, maxWidth, titleID, descriptionID }: ContentProps) {
  const texts = useImageTexts()
  const { small: isNarrow } = useWindowDimensionsQuery()
  const window = useWindowDimensions()
  const { cropImage, pendingImages, error } = upload
  const { area, notePress } = useKeptFocus()
  /** The button that was pressed goes, and as a rule its whole view with it. */
  const noting =
    <Values extends unknown[]>(action: (...values: Values) => void) =>
    (...values: Values) => {
      notePress()
      action(...values)
    }
  // Whole points: the list takes no others, and would lose its right edge.
  const listWidth = Math.round(Math.max(300, Math.min(0.3 * window.width, 600)))
  const title = (
    <DialogTitle id={titleID} style={{ textAlign: 'center' }}>
      {cropImage ? texts.cropImage : texts.customizeYourGallery}
    </DialogTitle>
  )
  return (
    // On Android, gestures in a dialog need a root of their own.
    <GestureHandlerRootView style={{ flexShrink: 1 }}>
      <ScrollView style={{ flexGrow: 0 }} contentContainerStyle={{ paddingTop: 16, paddingBottom: isNarrow ? 40 : 16 }}>
        <View ref={area} style={!isNarrow && !cropImage && { width: listWidth }}>
          {title}
          {cropImage ? (
            <View style={{ marginTop: 16 }}>
              <ImageUploadCropView
                image={cropImage}
                aspectRatio={aspectRatio}
                onApply={noting(upload.onApplyCrop)}
                onCancel={noting(upload.onCancelCrop)}
              />
            </View>
          ) : (
            <>
              {!isNarrow && <DialogDescription id={descriptionID}>{texts.describeDialog(multiple)}</DialogDescription>}
              {(multiple || pendingImages.length !== 1) && (
                <View style={isNarrow && { marginTop: 8 }}>
                  <AddImages upload={upload} multiple={multiple} />
                </View>
              )}
              {error && <UploadError message={error} onDismiss={upload.onDismissError} style={{ marginTop: 16 }} />}
              <ImageUploadList
                files={pendingImages}
                multiple={multiple}
                aspectRatio={aspectRatio}
                maxWidth={maxWidth}
                onOrderChange={upload.onOrderChange}
                onRemoveFile={noting(upload.onRemovePendingFile)}
                onCrop={noting(upload.onSelectImageToCrop)}
              />
              <ApplyOrCancel
                disabled={upload.status === 'uploading'}
                onApply={() => upload.onApplyChanges(pendingImages)}
                onCancel={upload.onCloseDialog}
              />
            </>
          )}
        </View>
      </ScrollView>
    </GestureHandlerRootView>
  )
}

function AddImages({ upload, multiple }: Pick<ImageUploadDialogProps, 'upload' | 'multiple'>) {
  const texts = useImageTexts()
  return Platform.OS === 'web' ? (
    <Button variation="plain" size="small" iconRight={Plus} onPress={() => void upload.onSelectImage()}>
      {texts.addPhotos}
    </Button>
  ) : (
    <PhotoSources
      library={texts.addImage(multiple)}
      camera={texts.takePhoto(multiple)}
      onPress={(source) => void upload.onSelectImage(source)}
    />
  )
}
