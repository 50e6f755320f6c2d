import { GenericFile } from '@habitra/icons'
import { useKeptFocus, useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme, type TextVariation } from '@habitra/tokens'
import { mergeRefs } from '@habitra/utils'
import { useId } from 'react'
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { AlertDialogBase, Dialog } from '../Dialog'
import { CheckboxLabel, TextInputFieldHelperText, useTextInputStyles } from '../field'
import type { FieldProps } from '../field/fieldState'
import { useKitTexts } from '../kitTexts'
import { useDocumentPickerModule } from '../Platform'
import { PressableOpacity } from '../PressableOpacity'
import { StatusBanner } from '../StatusBanner'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { defaultMaxSize } from './checks'
import { FileUploadListItem } from './FileUploadListItem'
import { GeneralUploadInput } from './GeneralUploadInput'
import { pickDocuments } from './pickDocuments'
import { useUploadTexts } from './texts'
import { UploadArea } from './UploadArea'
import { useDroppableView } from './useDroppableView'
import { useFileUpload, type FileUploadOptions } from './useFileUpload'

export interface FileUploadFieldProps extends Omit<FieldProps, 'loading'>, FileUploadOptions {
  label?: string
  labelVariation?: TextVariation
  /** The files are still on their way. */
  isLoading?: boolean
  testID?: string
  /** Of the box. */
  style?: StyleProp<ViewStyle>
}

/** Documents, each uploaded as soon as it is chosen or dropped on the field. */
export function FileUploadField({
  label,
  labelVariation,
  required,
  requiredText,
  disabled = false,
  error,
  isLoading = false,
  testID,
  style,
  ...options
}: FileUploadFieldProps) {
  const { files = [], accept, multiple = false, maxSize = defaultMaxSize } = options
  const { colors, rounding } = useTheme()
  const { small: isSmall } = useWindowDimensionsQuery()
  const { dismiss, loading } = useKitTexts()
  const texts = useUploadTexts()
  const helperTextID = useId()
  const field = useTextInputStyles({ required, requiredText, disabled, error })
  const picker = useDocumentPickerModule()
  const upload = useFileUpload({
    onNativeSelect: async (selection) => picker && pickDocuments(picker, selection),
    ...options,
  })
  const { onChange, onError } = upload
  const { viewRef, isDraggingOver } = useDroppableView({
    ...{ multiple, accept, maxSize, type: 'file', disabled, onChange, onError },
  })
  const { area, notePress } = useKeptFocus()

  const message = upload.status === 'error' ? upload.error : undefined
  const underDrag = { pointerEvents: isDraggingOver ? 'none' : 'auto' } as const
  return (
    <View
      testID={testID}
      role="group"
      aria-label={label}
      aria-describedby={field.helperText && helperTextID}
      aria-disabled={disabled}
    >
      {label ? (
        <CheckboxLabel variation={labelVariation} style={{ marginBottom: 8 }}>
          {label}
        </CheckboxLabel>
      ) : null}
      <View
        ref={mergeRefs([viewRef, area])}
        style={[field.containerStyle, { padding: 16 }, isDraggingOver && { borderStyle: 'dashed' }, style]}
      >
        {isLoading ? (
          <View
            accessible
            role="progressbar"
            aria-label={loading}
            style={{ height: 260, alignItems: 'center', justifyContent: 'center' }}
          >
            <ActivityIndicator size={56} />
          </View>
        ) : (
          <ScrollView nestedScrollEnabled style={[{ height: files.length ? 260 : 300 }, underDrag]}>
            {message && (
              <View role="alert" style={{ marginBottom: 12 }}>
                <StatusBanner
                  status="error"
                  title={message}
                  actions={[{ label: dismiss, onPress: upload.onDismissError }]}
                />
              </View>
            )}
            {files.map((file) => (
              <FileUploadListItem
                key={file.id}
                file={file}
                disabled={disabled}
                onRemoveFile={(removed) => {
                  notePress()
                  upload.onRemoveFile(removed)
                }}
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
                {...{ multiple, maxSize, accept }}
                onPress={upload.onSelectFile}
                buttonProps={{ disabled }}
              />
            )}
          </ScrollView>
        )}
        {files.length > 0 && (
          <PressableOpacity
            role="button"
            disabled={disabled}
            onPress={upload.onSelectFile}
            style={[{ height: 40, justifyContent: 'center' }, underDrag]}
          >
            <Typography
              {...plainText}
              variation="semibold.title.six"
              color={disabled ? 'inputLabelTextDisabled' : message ? 'inputLabelTextError' : 'primary'}
            >
              {texts.addFile(multiple)}
              {!isSmall && (
                <Typography
                  {...plainText}
                  variation="semibold.title.six"
                  color={disabled ? 'inputLabelTextDisabled' : message ? 'inputLabelTextError' : 'inputLabelText'}
                >
                  {` ${texts.orDragAndDrop(multiple)}`}
                </Typography>
              )}
            </Typography>
          </PressableOpacity>
        )}
        <GeneralUploadInput hiddenInput={upload.hiddenInput} onChange={onChange} {...{ multiple, accept }} />
        {isDraggingOver && (
          <View
            style={{
              position: 'absolute',
              inset: 0,
              justifyContent: 'center',
              borderRadius: rounding.md,
              backgroundColor: colors.backgroundMuted,
              pointerEvents: 'none',
            }}
          >
            <UploadArea state="drag" dragDropLabel={texts.dropFile(multiple)} />
          </View>
        )}
      </View>
      <TextInputFieldHelperText id={helperTextID} color={field.helperTextColor}>
        {field.helperText}
      </TextInputFieldHelperText>
      <AlertDialogBase
        Dialog={Dialog}
        title={texts.error}
        description={message}
        visible={!!message && files.length === 0}
        onClose={upload.onDismissError}
      />
    </View>
  )
}
