import { Plus } from '@habitra/icons'
import { useWindowDimensionsQuery } from '@habitra/hooks'
import { moveFocusOn } from '@habitra/utils'
import { useId, useRef } from 'react'
import { Platform, ScrollView, useWindowDimensions, View, type Text } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { Button } from '../../Button'
import { Dialog, DialogContent, DialogDescription, DialogTitle } from '../../Dialog'
import { Popover, PopoverPanel } from '../../Popover'
import type { UploadImageItem } from '../types'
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
  const { title, area, rows, goingOn } = useGoingOn()
  const getNeighbour = (image: UploadImageItem) => {
    const index = pendingImages.indexOf(image)
    return pendingImages[index + 1] ?? pendingImages[index - 1]
  }
  // Whole points: the list takes no others, and would lose its right edge.
  const listWidth = Math.round(Math.max(300, Math.min(0.3 * window.width, 600)))
  return (
    // On Android, gestures in a dialog need a root of their own.
    <GestureHandlerRootView style={{ flexShrink: 1 }}>
      <ScrollView style={{ flexGrow: 0 }} contentContainerStyle={{ paddingTop: 16, paddingBottom: isNarrow ? 40 : 16 }}>
        <DialogTitle ref={title} id={titleID} style={{ textAlign: 'center' }}>
          {cropImage ? texts.cropImage : texts.customizeYourGallery}
        </DialogTitle>
        {cropImage ? (
          <View style={{ marginTop: 16, minWidth: isNarrow ? undefined : 300 }}>
            <ImageUploadCropView
              image={cropImage}
              aspectRatio={aspectRatio}
              onApply={goingOn(upload.onApplyCrop, (image) => image)}
              onCancel={goingOn(upload.onCancelCrop, () => cropImage)}
            />
          </View>
        ) : (
          <View style={!isNarrow && { width: listWidth }}>
            {!isNarrow && <DialogDescription id={descriptionID}>{texts.describeDialog(multiple)}</DialogDescription>}
            <View ref={area} style={isNarrow && { marginTop: 8 }}>
              {(multiple || pendingImages.length !== 1) && <AddImages upload={upload} multiple={multiple} />}
              {error && (
                <UploadError message={error} onDismiss={goingOn(upload.onDismissError)} style={{ marginTop: 16 }} />
              )}
              <ImageUploadList
                files={pendingImages}
                multiple={multiple}
                aspectRatio={aspectRatio}
                maxWidth={maxWidth}
                rows={rows}
                onOrderChange={upload.onOrderChange}
                onRemoveFile={goingOn(upload.onRemovePendingFile, getNeighbour)}
                onCrop={goingOn(upload.onSelectImageToCrop)}
              />
            </View>
            <ApplyOrCancel
              disabled={upload.status === 'uploading'}
              onApply={() => upload.onApplyChanges(pendingImages)}
              onCancel={upload.onCloseDialog}
            />
          </View>
        )}
      </ScrollView>
    </GestureHandlerRootView>
  )
}

/**
 * The button that was pressed goes: the keyboard goes on from the image that `getNext` tells, else from the others or
 * the title of the crop view, not from what would close the dialog.
 */
function useGoingOn() {
  const title = useRef<Text>(null)
  const area = useRef<View>(null)
  const rows = useRef(new Map<string, View | null>())
  const goingOn =
    <Values extends unknown[]>(
      action: (...values: Values) => void,
      getNext?: (...values: Values) => UploadImageItem | undefined,
    ) =>
    (...values: Values) => {
      const next = getNext?.(...values)
      action(...values)
      if (Platform.OS !== 'web') return
      setTimeout(() => {
        const row = next && rows.current.get(next.id)
        if (row instanceof HTMLElement) row.scrollIntoView({ block: 'nearest' })
        moveFocusOn(row ?? area.current ?? title.current)
      }, 100)
    }
  return { title, area, rows, goingOn }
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
