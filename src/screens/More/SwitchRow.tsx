import { ListItemContainer, ListItemSwitch, ListItemValue, type SwitchBaseProps } from '@habitra/native-ui'

interface SwitchRowProps extends Pick<SwitchBaseProps, 'value' | 'onValueChange' | 'disabled'> {
  label: string
}

export const SwitchRow = ({ label, ...props }: SwitchRowProps) => (
  <ListItemContainer rightDetail={<ListItemSwitch label={label} {...props} />}>
    <ListItemValue numberOfLines={3}>{label}</ListItemValue>
  </ListItemContainer>
)
