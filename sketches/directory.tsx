/*
 * Builds a thousand contacts and shows them in a searchable directory with selection. One hook
 * takes the contacts and supplies the props of both search box and list, which ties the two
 * together. The selected names appear in the status line.
 */
import { useSelectedItems } from '@habitra/hooks'
import { Avatar, Button, DirectoryList, DirectorySearch, Typography, useDirectory } from '@habitra/native-ui'
import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'

interface Contact {
  recordID: string
  name: string
  phone: string
}

const firstNames =
  'Ana Bruno Clara Diego Eva Fabio Greta Hugo Iris Jorge Karl Lucía Marta Nico Olga Paula Quentin Rosa Sara Tomás'
const lastNames = 'Abad Bosch Cruz Díaz Egea Font Gil Haro Ibarra Jover'

/** A thousand, in no order. */
const contacts: Contact[] = [
  ...['Óscar Ruiz', 'Ozzy Lane', 'Zoe Zapata', '24h Plumber'],
  ...Array.from({ length: 996 }, (_, index) => {
    // As 7 and 20 share no factor, every run of 20 holds each first name once. The last name
    // changes every 20 and the number every 200, so no name repeats: index 21 gives 147 % 20 = 7,
    // Hugo, then Bosch and 1.
    const first = firstNames.split(' ')[(index * 7) % 20]
    const last = lastNames.split(' ')[Math.floor(index / 20) % 10]
    return `${first} ${last} ${Math.floor(index / 200) + 1}`
  }),
].map((name, index) => ({ recordID: String(index), name, phone: `+1 555 01${String(index).padStart(4, '0')}` }))

const config = {
  itemLabel: ({ name }: Contact) => name,
  itemValue: ({ phone }: Contact) => phone,
  // Keeps the first character of each word: 'Ana Abad 1' becomes 'AA1'.
  leftDetail: ({ name }: Contact) => <Avatar text={name.replace(/(\S)\S*\s*/g, '$1')} />,
}

export default function Contacts() {
  // A few at first: a check of everything on the page would take a minute over all of them.
  const [data, setData] = useState(() => contacts.slice(0, 12))
  const { listProps, searchProps } = useDirectory({ data, config })
  const selection = useSelectedItems<Contact>({ selectedKey: 'recordID' })
  const { height } = useWindowDimensions()
  // A dash stands in the status line while nobody is selected.
  return (
    <View style={{ height, padding: 16 }}>
      <DirectorySearch {...searchProps} />
      <Typography role="status">{selection.selectedItems.map(({ name }) => name).join(', ') || '–'}</Typography>
      <Button onPress={() => setData(contacts)}>All thousand</Button>
      <DirectoryList {...listProps} {...selection} />
    </View>
  )
}
