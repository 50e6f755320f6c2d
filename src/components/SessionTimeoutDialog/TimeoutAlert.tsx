import { AlertDialog } from '@habitra/native-ui'
import { useStaySignedIn } from '../../utils/startUp'
import { localeStrings } from './strings'

interface TimeoutAlertProps {
  visible: boolean
  onClose: () => void
}

export default function TimeoutAlert(props: TimeoutAlertProps) {
  const { data: staySignedIn } = useStaySignedIn()
  const { signed_out_title, signed_out_description, signed_out_description_long } = localeStrings
  return (
    <AlertDialog
      title={signed_out_title}
      description={staySignedIn ? signed_out_description : signed_out_description_long}
      {...props}
    />
  )
}
