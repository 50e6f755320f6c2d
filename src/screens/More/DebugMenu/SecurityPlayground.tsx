/*
 * Offers a row for each listed alarm status and opens the SecurityAlert screen with the pressed
 * one as its parameter. Nothing is sent to the alarm system from here; the status travels in the
 * navigation call alone.
 */
import { ChevronRight } from '@habitra/icons'
import { ListItemTouchableContainer, ListItemValue, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { ScrollView } from 'react-native'

/**
 * "as const" keeps the statuses as literal types, where a plain array would widen them to string
 * before they reach navigate.
 */
const states = [
  { name: 'Armed', status: 'armed' },
  { name: 'Disarmed', status: 'disarmed' },
  { name: 'Triggered', status: 'triggered' },
] as const

/** The alarm system's screen in each of its states, whatever state the system is in. */
export function SecurityPlayground() {
  const { colors, spacing } = useTheme()
  const { navigate } = useNavigation()
  return (
    <ScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ paddingVertical: spacing.md, paddingHorizontal: spacing.lg }}
    >
      {states.map(({ name, status }) => (
        <ListItemTouchableContainer
          key={status}
          onPress={() => navigate('SecurityAlert', { status })}
          rightDetail={<ChevronRight color={colors.primary} />}
        >
          <ListItemValue>{name}</ListItemValue>
        </ListItemTouchableContainer>
      ))}
    </ScrollView>
  )
}
