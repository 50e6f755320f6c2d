import { ChevronLeft, Close } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { getFocusedRouteNameFromRoute, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { closeScreen } from '../../components/Dialogs'
import { HeaderButton } from '../../components/HeaderOptions'
import {
  createStackNavigator,
  getStackOptions,
  type HelpRoutes,
  type StackOptions,
  type SupportRoutes,
} from '../../components/navigation'
import { NavigationHeader } from '../../components/NavigationHeader'
import { a11y, common } from '../../utils/strings'
import { useIsUnitLeft } from '../../utils/units'
import { DeviceTroubleshootStack, TroubleshootContextProvider } from '../DeviceTroubleshoot'
import { ContactUs } from './ContactUs'
import { Feedback } from './Feedback'
import { HelpCenter } from './HelpCenter'
import { localeStrings } from './strings'
import { Support } from './Support'
import { SupportContactUsNudge } from './SupportContactUsNudge'

const Stack = createStackNavigator<SupportRoutes>()

/** All help, from the first question to the support team. */
export function HelpStack() {
  const { Navigator, drawScreens } = Stack
  const theme = useTheme()
  const { help_button_support: title, app_feedback } = common.localeStrings
  useCloseWithUnit()
  return (
    <TroubleshootContextProvider>
      <Navigator
        initialRouteName="Support"
        screenOptions={({ navigation, route }) => ({
          ...getStackOptions(theme),
          // Any of the screens can be the first one: it closes the area.
          headerLeft: createBackButton(navigation.getState().routes[0]?.key === route.key, navigation.goBack),
        })}
      >
        {drawScreens<HelpRoutes>({
          Support: {
            title,
            header: (props) => <NavigationHeader {...props} />,
            hideBigTitle: true,
            hideBanner: true,
            component: Support,
          },
          ContactUs: { title, component: ContactUs },
          SupportContactUsNudge: { title, component: SupportContactUsNudge },
          Feedback: { title: app_feedback, component: Feedback },
          HelpCenter: { title: localeStrings.help_center, component: HelpCenter },
        })}
        {DeviceTroubleshootStack(Stack)}
      </Navigator>
    </TroubleshootContextProvider>
  )
}

/**
 * Help is about the devices and the hub of one unit: it ends with that unit. Only half-written feedback goes on,
 * and what was opened for a unit that had been left before.
 */
function useCloseWithUnit() {
  const navigation = useNavigation()
  const isFeedback = getFocusedRouteNameFromRoute(useRoute()) === 'Feedback'
  const isUnitLeft = useIsUnitLeft()
  const [wasUnitLeft] = useState(isUnitLeft)
  const close = useEffectEvent(() => isFeedback || closeScreen(navigation))
  useEffect(() => {
    if (isUnitLeft && !wasUnitLeft) close()
  }, [isUnitLeft, wasUnitLeft])
}

const createBackButton =
  (isFirst: boolean, goBack: () => void): StackOptions['headerLeft'] =>
  ({ tintColor }) => (
    <HeaderButton
      icon={isFirst ? Close : ChevronLeft}
      tintColor={tintColor}
      aria-label={a11y.localeStrings.go_back_a11y_label}
      onPress={goBack}
    />
  )
