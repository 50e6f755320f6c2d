/*
 * Draws a row for an outcome whose device or scene is gone, with a button to take it out. The
 * caller supplies the title and the removal, so one row serves both kinds.
 */
import { Button, ListItemContainer, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { useKeepFocusInSection } from '../../../components/EditorPage'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { common } from '../../../utils/strings'
import { localeStrings } from '../strings'

interface MissingRowProps {
  /**
   * A general text such as missing_device, since the record that held the real name is gone. It
   * also completes the button's spoken label.
   */
  title: string
  disabled: boolean
  /**
   * Changes the draft; the platform learns of it when the automation is saved.
   */
  onDelete: () => void
}

/** In place of a device or scene that the unit doesn't have any more: the platform refuses an automation that names it. */
export function MissingRow({ title, disabled, onDelete }: MissingRowProps) {
  const { spacing } = useTheme()
  const { unavailableOffline } = useOfflineBannerContext()
  const keepFocus = useKeepFocusInSection()
  // Renamed because delete is a reserved word and can't be a variable name.
  const { delete: label } = common.localeStrings
  const remove = () => {
    // Removing the outcome takes this row and its button off the page, so the focus is then kept
    // in the section by keepFocus.
    onDelete()
    keepFocus()
  }
  return (
    <ListItemContainer
      rightDetail={
        <Button
          color="destructive"
          size="small"
          aria-label={`${label}: ${title}`}
          disabled={disabled}
          onPress={() => unavailableOffline(remove)}
        >
          {label}
        </Button>
      }
      style={{ marginVertical: spacing.xxs, paddingVertical: spacing.md }}
    >
      <View style={{ flex: 1 }}>
        <Typography variation="regular.body.medium" color="textTitle">
          {title}
        </Typography>
        <Typography variation="regular.caption.large">{localeStrings.missing_text}</Typography>
      </View>
    </ListItemContainer>
  )
}
