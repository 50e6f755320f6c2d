import { ListItemRadio, ListItemTouchableContainer, type ListItemTouchableProps } from '@habitra/native-ui'

interface ChoiceRowProps extends Pick<
  ListItemTouchableProps,
  'leftDetail' | 'style' | 'touchableStyle' | 'swipeRightActions' | 'children'
> {
  label: string
  selected: boolean
  disabled?: boolean
  onSelect: () => void
  tabIndex?: 0 | -1
}

/** One row of several to choose from. Its radio button tells a screen reader everything; the row is for fingers. */
export const ChoiceRow = ({ label, selected, disabled, onSelect, tabIndex, ...row }: ChoiceRowProps) => (
  <ListItemTouchableContainer
    {...row}
    role="none"
    accessible={false}
    focusable={false}
    tabIndex={-1}
    disabled={disabled}
    onPress={onSelect}
    rightDetail={
      <ListItemRadio
        aria-label={label}
        selected={selected}
        disabled={disabled}
        onSelected={onSelect}
        tabIndex={tabIndex}
      />
    }
  />
)
