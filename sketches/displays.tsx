/*
 * Puts tabs, nested lists and two logos on one scrolling page. The chosen room is the one piece of
 * state: both rows of tabs and the status line read it, and a press on a tab in either row sets
 * it, so the three change together.
 */
import {
  LockupLogo,
  Logo,
  OrderedList,
  OrderedListItem,
  Tab,
  Tabs,
  Typography,
  UnorderedList,
  UnorderedListItem,
} from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'

/**
 * A name serves as the tab's key, its title and the value kept in state, so two equal names would
 * clash.
 */
const rooms = ['Salon', 'Kitchen', 'Dormitorio principal', 'Bath', 'Garage']

export default function Displays() {
  const [room, setRoom] = useState(rooms[0])
  // With 3 the row ends at Dormitorio principal. Choosing Garage in the row of five therefore
  // leaves the short row without an active tab.
  const drawTabs = (count: number) => (
    <Tabs>
      {rooms.slice(0, count).map((name) => (
        <Tab key={name} title={name} active={name === room} onPress={() => setRoom(name)} />
      ))}
    </Tabs>
  )
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <View testID="few">{drawTabs(3)}</View>
      <View testID="many">{drawTabs(5)}</View>
      <Typography role="status">{room}</Typography>
      <OrderedList type="upperRoman">
        <OrderedListItem>
          <Typography>
            Close the valve under the sink, so that no more water comes while you look for the leak.
          </Typography>
        </OrderedListItem>
        <OrderedListItem>
          <Typography>Call the office.</Typography>
          <OrderedList type="lowerAlpha">
            <OrderedListItem>
              <Typography>Say where the water is.</Typography>
            </OrderedListItem>
          </OrderedList>
        </OrderedListItem>
      </OrderedList>
      <UnorderedList>
        <UnorderedListItem>
          <Typography>Lights</Typography>
          <UnorderedList>
            <UnorderedListItem>
              <Typography>Hall, which goes on by itself as soon as somebody comes in after sunset</Typography>
            </UnorderedListItem>
          </UnorderedList>
        </UnorderedListItem>
        <UnorderedListItem>
          <Typography>Locks</Typography>
        </UnorderedListItem>
      </UnorderedList>
      <Logo width={200} accent />
      <LockupLogo width={300} />
    </ScrollView>
  )
}
