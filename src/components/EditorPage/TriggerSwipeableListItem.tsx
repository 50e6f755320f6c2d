import { Pressable, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { useKeepFocusInSection } from './EditorSection'
import { DeleteLabel, getDeleteLabel, rightSwipeActions } from './rightSwipeActions'
import { TriggerListItem, type TriggerListItemProps } from './TriggerListItem'

interface TriggerSwipeableListItemProps extends Omit<TriggerListItemProps, 'containerProps'> {
  title: string
  /** Removes the row's subject; a swipe alone only uncovers the button for it. */
  onSwipe: () => void
  /** Shows that button beside the row. */
  screenReaderEnabled: boolean
}

/** A row whose subject can be edited and removed. */
export function TriggerSwipeableListItem({ onSwipe, screenReaderEnabled, ...props }: TriggerSwipeableListItemProps) {
  const { colors } = useTheme()
  const keepFocus = useKeepFocusInSection()
  const remove = () => {
    if (props.disabled) return
    onSwipe()
    keepFocus()
  }
  const swipeRightActions = rightSwipeActions({
    subject: props.title,
    onPress: remove,
    backgroundColor: colors.error,
    screenReaderEnabled,
  })
  return (
    <View style={{ flexDirection: 'row' }}>
      <View style={{ flex: 1 }}>
        <TriggerListItem {...props} containerProps={{ swipeRightActions }} />
      </View>
      {screenReaderEnabled && (
        <Pressable
          role="button"
          aria-label={getDeleteLabel(props.title)}
          disabled={props.disabled}
          onPress={remove}
          style={{
            alignItems: 'center',
            justifyContent: 'center',
            minWidth: 64,
            backgroundColor: colors.error,
            borderBottomWidth: 1,
            borderColor: colors.pageBackground,
          }}
        >
          <DeleteLabel />
        </Pressable>
      )}
    </View>
  )
}
