import { AlertDialog } from '@habitra/native-ui'
import { localeStrings } from './strings'

/** Why the home isn't armed. */
export const OpenContactDialog = (modal: { visible: boolean; onClose: () => void }) => (
  <AlertDialog title={localeStrings.error_arming_title} description={localeStrings.error_arming_text} {...modal} />
)
