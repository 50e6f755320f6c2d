import { Checkbox, DialogAction, DialogDescription, DialogTitle, useTheme, VStack } from '@habitra/native-ui'
import { useId } from 'react'
import { BlankDialog } from '../../components/Dialogs'
import { useAwayMode, useSetDismissedAwayModeConfigurationModal } from '../../hooks/awayMode'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

interface AwayModeConfigurationModalProps {
  visible: boolean
  onClose: () => void
  /** Until its promise has ended, a further press does nothing. */
  onSave: () => Promise<unknown>
}

/** Says what away mode does before its settings are saved, until the resident has ticked that this is known. */
export function AwayModeConfigurationModal({ visible, onClose, onSave }: AwayModeConfigurationModalProps) {
  const { spacing } = useTheme()
  const { data: awayMode } = useAwayMode()
  const { mutate: setDismissed } = useSetDismissedAwayModeConfigurationModal()
  const id = useId()
  const save = () => {
    onClose()
    return onSave()
  }
  return (
    <BlankDialog visible={visible} onClose={onClose} titleID={`${id}Title`} descriptionID={`${id}Text`}>
      <VStack spacing={spacing.md} style={{ padding: spacing.xl }}>
        <DialogTitle id={`${id}Title`} style={{ textAlign: 'center' }}>
          {localeStrings.away_mode_configuration_modal_title}
        </DialogTitle>
        <DialogDescription id={`${id}Text`} style={{ marginVertical: 0 }}>
          {localeStrings.away_mode_configuration_modal_body}
        </DialogDescription>
        <DialogAction text={common.localeStrings.save} onPress={save} />
        <DialogAction type="cancel" text={common.localeStrings.cancel} onPress={onClose} />
        <Checkbox
          name="dismissed"
          label={localeStrings.away_mode_configuration_modal_checkboxLabel}
          checked={awayMode?.dismissedAwayModeConfigurationModal ?? false}
          onChangeChecked={(checked) => setDismissed(checked === true)}
        />
      </VStack>
    </BlankDialog>
  )
}
