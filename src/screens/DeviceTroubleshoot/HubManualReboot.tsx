import { Button, Typography } from '@habitra/native-ui'
import { Articles, useHelpCenter } from '../../components/SupportChat'
import { useHubQuery } from '../../hooks/hubs'
import { logEvent } from '../../utils/analytics'
import { common } from '../../utils/strings'
import { getHubPostRebootScreen } from '../../utils/troubleshooting'
import { useUnitInfo } from '../../utils/units'
import { hubUnknownEvent, manuallyRebootedEvent } from './events'
import { NumberedSteps } from './NumberedSteps'
import { Page } from './Page'
import { localeStrings } from './strings'
import { useTroubleshooting } from './Troubleshoot'
import { TroubleshootKestrinIllustration } from './TroubleshootKestrinIllustration'
import { useEarlierFailure } from './useEarlierFailure'
import { useTroubleshootRoute } from './useTroubleshootRoute'

/** Leads through rebooting the hub by hand. */
export function HubManualReboot() {
  const { params, goTo } = useTroubleshootRoute()
  const { data: unit } = useUnitInfo()
  const { data: hub } = useHubQuery(unit?.hubId)
  const { setManualReboot } = useTroubleshooting()
  const { showArticle } = useHelpCenter()
  useEarlierFailure()
  const findHub = () => {
    void showArticle(Articles.findHub)
    logEvent(hubUnknownEvent)
  }
  const goOn = () => {
    goTo(getHubPostRebootScreen(params.type, params.attributes))
    setManualReboot(hub?.online)
    logEvent(manuallyRebootedEvent)
  }
  return (
    <Page>
      <Typography style={{ textAlign: 'center' }}>{localeStrings.trouble_rebooting_hub}</Typography>
      <NumberedSteps
        steps={getSteps(hub?.model)}
        picture={hub?.model === 'kestrin' && <TroubleshootKestrinIllustration />}
      />
      <Button
        variation="plain"
        onPress={findHub}
        textStyle={{ textDecorationLine: 'underline', textTransform: 'none' }}
      >
        {localeStrings.hub_location_unknown}
      </Button>
      <Button variation="outlined" onPress={goOn}>
        {common.localeStrings.next}
      </Button>
    </Page>
  )
}

function getSteps(model: string | undefined) {
  const texts = localeStrings
  if (model === 'kestrin') return [texts.locate_led_buttons, texts.hold_lower_button, texts.release_button]
  if (model === 'meldor') return [texts.find_hub_button, texts.press_for_options, texts.select_reboot]
  return [texts.unplug_hub, texts.plug_hub_in, texts.wait_for_green_light]
}
