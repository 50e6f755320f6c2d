/*
 * Opens a popover from a button and counts the presses on another button inside it.
 */
import { Button, Popover, PopoverPanel, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { View } from 'react-native'

/** Stays open until somebody closes it: nothing in it does. */
export default function Guests() {
  const [isOpen, setOpen] = useState(false)
  // Kept in the component around the popover, so closing doesn't reset it: one press, then a
  // close, leaves 1 in the status line.
  const [guests, setGuests] = useState(0)
  return (
    <View style={{ padding: 16, gap: 16, alignItems: 'flex-start' }}>
      <Button onPress={() => setOpen(true)}>Guests</Button>
      <Typography role="status">{String(guests)}</Typography>
      <Popover visible={isOpen} onClose={() => setOpen(false)} aria-label="Guests">
        <PopoverPanel width={280}>
          <Button onPress={() => setGuests(guests + 1)}>One more</Button>
        </PopoverPanel>
      </Popover>
    </View>
  )
}
