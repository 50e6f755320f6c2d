/*
 * Shows the dashboard card for paying rent, with the portal reachable from a button and from the
 * card's menu. Both run the same `openPortal`, so they log the same event and open the same
 * address, which comes from the current unit's community. The menu lists the portal first and then
 * the options that `useWidgetMenu` gives for this card.
 */
import { Launch } from '@habitra/icons'
import { plainText, Typography } from '@habitra/native-ui'
import { logEvent } from '../../utils/analytics'
import { pageSchemes, useLinking } from '../../utils/support'
import { DashboardPictureWidget, useWidgetMenu } from '../DashboardWidgets'
import { MenuIcon } from '../Menu'
import { rentPayPressed } from './events'
import { RentPayIcon } from './RentPayIcon'
import { localeStrings } from './strings'
import { useRentPayUrl } from './useRentPayUrl'

/** The way to the community's rent portal. */
export function DashboardRentPayWidget() {
  const { openURL } = useLinking()
  const url = useRentPayUrl()
  const { rent_pay } = useWidgetMenu()
  const { rent_pay_title, rent_pay_online, go_to_portal, link } = localeStrings

  // The event is logged before the address is tried, so it counts presses, even those whose
  // address is refused for a scheme outside `pageSchemes`.
  const openPortal = () => {
    logEvent(rentPayPressed)
    void openURL(url, pageSchemes)
  }

  return (
    <DashboardPictureWidget
      picture={<RentPayIcon />}
      title={rent_pay_title}
      options={[{ label: go_to_portal, StartAdornment: MenuIcon.Launch, onPress: openPortal }, ...rent_pay]}
      actions={[
        {
          label: go_to_portal,
          accessibilityLabel: `${go_to_portal}, ${link}`,
          iconRight: Launch,
          iconRightColor: 'primary',
          onPress: openPortal,
        },
      ]}
    >
      <Typography {...plainText} variation="semibold.title.six" weight="regular">
        {rent_pay_online}
      </Typography>
    </DashboardPictureWidget>
  )
}
