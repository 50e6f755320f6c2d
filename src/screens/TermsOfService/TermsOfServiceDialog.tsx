import { AlertDialog } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'
import { useUserNeedsToAcceptTos } from './useUserNeedsToAcceptTos'

/** Stands before the tabs while new terms wait for an answer. However it is closed, it leads to them. */
export function TermsOfServiceDialog() {
  const { navigate } = useNavigation()
  const { userNeedsToAcceptTos } = useUserNeedsToAcceptTos()
  const { tos_dialog_title, tos_dialog_text } = localeStrings
  return (
    <AlertDialog
      visible={userNeedsToAcceptTos}
      title={tos_dialog_title}
      description={tos_dialog_text}
      alertText={common.localeStrings.continue}
      onClose={() => navigate('TermsOfService')}
    />
  )
}
