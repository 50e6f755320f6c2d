import { ImageCropper, Typography, type ImageCrop } from '@habitra/native-ui'
import { useState } from 'react'
import { View } from 'react-native'

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800"><rect width="1200" height="800" fill="teal"/><circle cx="600" cy="400" r="200" fill="gold"/></svg>`

export default function Images() {
  const [crop, setCrop] = useState<ImageCrop>()
  return (
    <View style={{ padding: 16, gap: 24 }}>
      <ImageCropper
        url={`data:image/svg+xml,${encodeURIComponent(drawing)}`}
        imageMeta={{ width: 1200, height: 800 }}
        onChange={setCrop}
      />
      <Typography role="status">
        {crop && [crop.x, crop.y, crop.width, crop.height].map((value) => value.toFixed()).join()}
      </Typography>
    </View>
  )
}
