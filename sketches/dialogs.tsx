/*
 * Shows a button that opens a confirmation dialog; confirming and closing both do no more than
 * hide it again.
 */
import { Button, ConfirmDialog } from '@habitra/native-ui'
import { useState } from 'react'
import { View } from 'react-native'

export default function Dialogs() {
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <View style={{ padding: 16 }}>
      <Button onPress={() => setOpen(true)}>Log Out</Button>
      <ConfirmDialog title="Log Out" description="Are you sure?" visible={open} onClose={close} onConfirm={close} />
    </View>
  )
}
