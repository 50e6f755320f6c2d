/*
 * Lays out one row of the menu, with an icon, a title and a chevron, and logs an optional event
 * when it is pressed.
 */
import { ChevronRight, type IconComponent } from '@habitra/icons'
import { ListItemTouchableContainer, ListItemValue, useTheme, type ListItemTouchableProps } from '@habitra/native-ui'
import { logEvent, type AnalyticsEvent } from '../../utils/analytics'

/**
 * The role is handed on as given; the row for logging out sets "button", as it opens a dialog and
 * no screen.
 */
interface MenuRowProps extends Pick<ListItemTouchableProps, 'role'> {
  icon: IconComponent
  iconSize?: number
  title: string
  /** Counted before the row does what it is for. */
  event?: AnalyticsEvent
  onPress: () => void
}

/** A row that leads on. */
export function MenuRow({ icon: Icon, iconSize = 24, title, event, onPress, role }: MenuRowProps) {
  const { colors } = useTheme()
  const press = () => {
    // Rows without an event, such as that of the debug menu, are not counted.
    if (event) logEvent(event)
    onPress()
  }
  return (
    <ListItemTouchableContainer
      role={role}
      onPress={press}
      leftDetail={<Icon size={iconSize} color={colors.primary} />}
      rightDetail={<ChevronRight size={24} color={colors.primary} />}
    >
      <ListItemValue numberOfLines={2} style={{ minHeight: 56 }}>
        {title}
      </ListItemValue>
    </ListItemTouchableContainer>
  )
}
