/*
 * Shows a list of documents that the caller owns and passes changes back through `onFilesChange`.
 * `useFileUpload` does the choosing, uploading and removing. The frame gets the same limits and
 * the same upload object, so dropped files and chosen ones go one way. Depending on the state, the
 * box holds a spinner, the empty area or the entries with a button for more.
 */
import { GenericFile } from '@habitra/icons'
import { usePrevious } from '@habitra/hooks'
import { moveFocusOn } from '@habitra/utils'
import { useEffect, useLayoutEffect, useRef } from 'react'
import { ScrollView, type View } from 'react-native'
import { useDocumentPickerModule } from '../Platform'
import { defaultMaxSize } from './checks'
import { FileUploadListItem } from './FileUploadListItem'
import { pickDocuments } from './pickDocuments'
import { useUploadTexts } from './texts'
import { UploadArea } from './UploadArea'
import { UploadError } from './UploadError'
import { AddMoreButton, UploadFieldFrame, UploadFieldLoading, type UploadFieldLooks } from './UploadFieldFrame'
import { useFileUpload, type FileUploadOptions } from './useFileUpload'
import { useNewestInView } from './useNewestInView'

export interface FileUploadFieldProps extends UploadFieldLooks, FileUploadOptions {
  /** The files are still on their way. */
  isLoading?: boolean
}

/** Documents, each uploaded as soon as it is chosen or dropped on the field. */
export function FileUploadField({
  files = [],
  accept,
  multiple = false,
  maxSize = defaultMaxSize,
  onNativeSelect,
  onFilesChange,
  isLoading = false,
  disabled = false,
  ...looks
}: FileUploadFieldProps) {
  const texts = useUploadTexts()
  const picker = useDocumentPickerModule()
  const limits = { accept, multiple, maxSize }
  // A caller's `onNativeSelect` replaces the document picker altogether. Where the platform
  // provides no picker, the default resolves to that absent value and doesn't throw.
  const upload = useFileUpload({
    files,
    ...limits,
    onNativeSelect: onNativeSelect ?? (async (selection) => picker && pickDocuments(picker, selection)),
    onFilesChange,
  })
  const area = useRef<View>(null)
  // The number of files at the previous render, undefined at the first one, so a field that has
  // just appeared doesn't take the focus.
  const count = usePrevious(files.length)
  // The button that was pressed may have gone.
  useLayoutEffect(() => {
    // The effect runs after every render and compares for itself. When one of three files is
    // removed, `count` is 3 and the length 2, and the focus moves to the box, which outlives its
    // entries.
    if (count !== undefined && count !== files.length) moveFocusOn(area.current)
  })

  const message = upload.status === 'error' ? upload.error : undefined
  const list = useRef<ScrollView>(null)
  // Called when the content of the list changes its size, since a new entry can't be scrolled to
  // before it has been laid out.
  const showNewest = useNewestInView(list, files)
  // It stands above the files.
  useEffect(() => {
    // A resident who has scrolled down would miss the banner. Depending on the message alone keeps
    // other renders from moving the list.
    if (message) list.current?.scrollTo({ y: 0 })
  }, [message])

  // The heights belong together: the empty area takes 300, while a list of 260 leaves 40 for the
  // button below it. Change one and the box jumps when the first file comes. The empty area has
  // its own button to browse, so the lower one waits until there are files.
  return (
    <UploadFieldFrame
      {...looks}
      {...limits}
      ref={area}
      type="file"
      disabled={disabled}
      dropLabel={texts.dropFile(multiple)}
      upload={upload}
      alert={files.length === 0 ? message : undefined}
    >
      {isLoading ? (
        <UploadFieldLoading height={260} />
      ) : (
        <ScrollView
          ref={list}
          nestedScrollEnabled
          onContentSizeChange={showNewest}
          style={{ height: files.length ? 260 : 300 }}
        >
          {message && <UploadError message={message} onDismiss={upload.onDismissError} style={{ marginBottom: 12 }} />}
          {files.map((file) => (
            <FileUploadListItem
              key={file.id}
              file={file}
              disabled={disabled}
              onRemoveFile={upload.onRemoveFile}
              style={{ marginBottom: 8 }}
            />
          ))}
          {files.length === 0 && (
            <UploadArea
              state="empty"
              uploadType="file"
              emptyIcon={GenericFile}
              emptyLabel={texts.noFile(multiple)}
              dragDropLabel={texts.dragFile(multiple)}
              {...limits}
              onPress={upload.onSelectFile}
              buttonProps={{ disabled }}
            />
          )}
        </ScrollView>
      )}
      {files.length > 0 && (
        <AddMoreButton
          text={texts.addFile(multiple)}
          multiple={multiple}
          disabled={disabled}
          hasFailed={!!message}
          onPress={upload.onSelectFile}
        />
      )}
    </UploadFieldFrame>
  )
}
