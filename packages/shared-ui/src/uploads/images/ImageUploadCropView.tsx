import { useTheme } from '@habitra/tokens'
import { useState } from 'react'
import { View } from 'react-native'
import { ActivityIndicator } from '../../ActivityIndicator'
import { Typography } from '../../Typography'
import { useUploadTexts } from '../texts'
import type { ImageCrop, UploadImageItem } from '../types'
import { useUploadcareConfig } from '../UploadcareProvider'
import { useLocalFile } from '../useLocalFile'
import { ApplyOrCancel } from './ApplyOrCancel'
import { ImageCropper } from './ImageCropper'

interface ImageUploadCropViewProps {
  image: UploadImageItem
  aspectRatio?: number
  onApply: (image: UploadImageItem) => void
  onCancel: () => void
}

/** Gets the image ready, which takes a while when it comes from another address, and has the resident crop it. */
export function ImageUploadCropView({ image, aspectRatio, onApply, onCancel }: ImageUploadCropViewProps) {
  const { colors, rounding } = useTheme()
  const { failed: message } = useUploadTexts()
  const { publicKey } = useUploadcareConfig()
  const { localFile, failed } = useLocalFile(publicKey, image)
  const [crop, setCrop] = useState<ImageCrop>()
  return (
    <>
      <View
        style={{
          alignSelf: 'center',
          alignItems: 'center',
          justifyContent: 'center',
          maxWidth: '100%',
          ...(!localFile && { width: 300, height: 200 }),
          borderRadius: rounding.md,
          backgroundColor: colors.skeletonPrimary,
        }}
      >
        {localFile?.meta ? (
          <ImageCropper
            url={localFile.url}
            imageMeta={localFile.meta}
            initialCrop={localFile.crop}
            aspectRatio={aspectRatio}
            onChange={setCrop}
          />
        ) : failed ? (
          <Typography role="alert" style={{ padding: 16, textAlign: 'center' }}>
            {message}
          </Typography>
        ) : (
          <ActivityIndicator size={56} />
        )}
      </View>
      <ApplyOrCancel
        disabled={!crop}
        onApply={() => localFile && onApply({ ...localFile, crop })}
        onCancel={onCancel}
        style={{ marginTop: 32 }}
      />
    </>
  )
}
