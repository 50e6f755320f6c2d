import { ColorPicker, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { View } from 'react-native'

export default function Colors() {
  const [color, setColor] = useState({ h: 200, s: 60, v: 80 })
  return (
    <View style={{ padding: 24, gap: 16 }}>
      <ColorPicker value={color} onValueChange={setColor} />
      <Typography role="status">{[color.h, color.s, color.v].map(Math.round).join(' ')}</Typography>
    </View>
  )
}
