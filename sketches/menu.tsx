/*
 * Shows two buttons, each with its menu, and a status text with the label of the option that last
 * acted. `useMenu` yields one set of props for the button and one for the menu, so the two sets of
 * a call belong together. Options act through `onPress`, follow an `href`, or show the content of
 * `render`.
 */
import { useMenu } from '@habitra/hooks'
import { Bag, ChevronRight, Key, Lamp, Lock, Pencil, Trash, type IconComponent } from '@habitra/icons'
import { Button, Menu, TextInputField, Typography, useTheme } from '@habitra/native-ui'
import { useState } from 'react'
import { View } from 'react-native'

/**
 * Fixes the size and leaves the color to whoever renders the adornment.
 */
const small = (Icon: IconComponent) => (props: { color: string }) => <Icon size={20} {...props} />
/**
 * Made outside the component, so these keep their identity from render to render.
 */
const adornments = { Key: small(Key), Lamp: small(Lamp), Lock: small(Lock), Pencil: small(Pencil), Trash: small(Trash) }
const More = small(ChevronRight)

function Rename() {
  // Kept here, so the name starts at Hall again whenever the panel is mounted anew.
  const [name, setName] = useState('Hall')
  return <TextInputField label="Name" textInputProps={{ value: name, onChangeText: setName }} />
}

/** One menu with a few options, another with a second list in sections and a button at its foot. */
export default function Menus() {
  const { colors } = useTheme()
  const [last, setLast] = useState('')
  const door = useMenu()
  const home = useMenu()
  // The label is both what the option shows and what it writes: choosing "Remove" puts Remove in
  // the status text.
  const act = (label: string) => ({ label, onPress: () => setLast(label) })
  return (
    <View style={{ padding: 16, gap: 16, alignItems: 'flex-start' }}>
      <Button {...door.buttonProps}>Door</Button>
      <Button {...home.buttonProps}>Home</Button>
      <Typography role="status">{last}</Typography>
      <Menu
        {...door.menuProps}
        aria-label="Door"
        width={320}
        header={<Typography style={{ marginBottom: 8 }}>Locked since yesterday</Typography>}
        options={[
          { ...act('Unlock'), StartAdornment: adornments.Lock },
          {
            label: 'Rename',
            title: 'New name',
            StartAdornment: adornments.Pencil,
            EndAdornment: More,
            render: <Rename />,
          },
          { label: 'Help', href: 'https://example.com/', StartAdornment: adornments.Key },
          { ...act('Remove'), StartAdornment: adornments.Trash, color: colors.errorPrimary },
        ]}
      />
      <Menu
        {...home.menuProps}
        aria-label="Home"
        options={[act('Away')]}
        sections={[
          { title: 'Lights', data: [{ ...act('All on'), StartAdornment: adornments.Lamp }, act('All off')] },
          { title: 'Deliveries', data: [{ ...act('Packages'), StartAdornment: small(Bag) }] },
        ]}
        footer={<Button variation="plain">All rooms</Button>}
      />
    </View>
  )
}
