import { Button } from '@habitra/native-ui'
import { localeStrings } from './strings'
import { useTroubleshootRoute } from './useTroubleshootRoute'

export const ExitButton = () => (
  <Button variation="outlined" size="small" textStyle={{ textTransform: 'none' }} onPress={useTroubleshootRoute().exit}>
    {localeStrings.exit_troubleshooting}
  </Button>
)
