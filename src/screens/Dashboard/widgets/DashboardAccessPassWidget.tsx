import { drawEach, useTheme } from '@habitra/native-ui'
import { standingStill } from '@habitra/utils'
import { View } from 'react-native'
import { AccessPass } from '../../../components/AccessPass'
import { DashboardWidgetsBase, useWidgetMenu } from '../../../components/DashboardWidgets'
import { SideScroll } from '../../../components/SideScroll'
import { useUserAccess } from '../../../hooks/ownAccess'
import { useCardWidth } from './CardsWidget'
import { localeStrings } from './strings'
import { UnreadableKeys } from './UnreadableKeys'

/** The resident's passes, each of which opens a door from here. */
export default function DashboardAccessPassWidget() {
  const { spacing } = useTheme()
  const { access_pass: options } = useWidgetMenu()
  const passes = useUserAccess().filter(({ type }) => type === 'resident_pass')
  const width = useCardWidth(passes.length, 24)
  const title = localeStrings.access_pass
  return (
    <DashboardWidgetsBase type="Access Pass" title={title} headerTitle={title} deviceMenuOptions={options}>
      {passes.length === 0 && <UnreadableKeys />}
      <SideScroll
        {...(passes.length === 1 && standingStill)}
        contentContainerStyle={{ paddingLeft: spacing.md, paddingRight: spacing.md + 20, gap: spacing.xs }}
      >
        {drawEach(passes, ({ id, key, credentialType, mobileCodeCredential }) => (
          <View key={id} style={{ width }}>
            <AccessPass
              type={credentialType}
              encryptedKey={key}
              mobileCodeCredential={mobileCodeCredential}
              isAccessTab={false}
              isWidget
            />
          </View>
        ))}
      </SideScroll>
    </DashboardWidgetsBase>
  )
}
