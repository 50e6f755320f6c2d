import { AlertDialog } from '@habitra/native-ui'
import { useAtom } from 'jotai'
import { TimedOutAtom } from '../../app/store/atoms/authentication'
import { useStaySignedIn } from '../../utils/startUp'
import { localeStrings } from './strings'

/** Tells a resident why they are on the signed-out screens without having asked for it. */
export function SessionTimeoutDialog() {
  const [timedOut, setTimedOut] = useAtom(TimedOutAtom)
  const { data: staySignedIn } = useStaySignedIn()
  const { signed_out_title, signed_out_description, signed_out_description_long } = localeStrings
  return (
    <AlertDialog
      visible={timedOut}
      title={signed_out_title}
      description={staySignedIn ? signed_out_description : signed_out_description_long}
      onClose={() => setTimedOut(false)}
    />
  )
}
