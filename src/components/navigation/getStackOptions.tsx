import type { ThemeContextValue } from '@habitra/tokens'
import { HeaderTitle, type HeaderTitleProps } from '@react-navigation/elements'
import { Platform } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { useReaderStart } from '../../utils/screenReader'
import type { StackOptions } from './options'
import { standardHeader } from './standardHeader'

type StackTheme = Pick<ThemeContextValue, 'colors' | 'fonts' | 'isDarkMode'>

/** How the screens of every stack look unless they say otherwise: a flat header with its title on the left. */
export function getStackOptions({ colors, fonts, isDarkMode }: StackTheme): StackOptions {
  const headerTitleStyle = { ...fonts.semibold, color: colors.textPrimary, fontSize: 18, lineHeight: 24 }
  const page = { backgroundColor: colors.pageBackground }
  return {
    ...standardHeader,
    // From the edge only: elsewhere an iPhone would take a slider that is dragged to the right for the way back.
    fullScreenGestureEnabled: false,
    headerTitleAlign: 'left',
    headerBackButtonDisplayMode: 'minimal',
    headerTintColor: colors.textPrimary,
    headerTitle: (props) => <UnmaskedTitle {...props} style={headerTitleStyle} />,
    headerTitleStyle,
    headerShadowVisible: false,
    headerStyle: page,
    headerLeftContainerStyle: { paddingLeft: 16 },
    headerRightContainerStyle: { paddingRight: 16 },
    // The app's own header goes by the first, the toolkit's screens by the second.
    cardStyle: page,
    contentStyle: page,
    // An iPhone asks the screen in front how to write its status bar, which would otherwise go by the phone's own mode.
    ...(Platform.OS === 'ios' && { statusBarStyle: isDarkMode ? 'light' : 'dark' }),
  }
}

/** Recordings of a session show which screen they are on. A long title takes a second line. */
const UnmaskedTitle = (props: HeaderTitleProps) => (
  <crashReporting.Unmasked>
    {/* The toolkit's own header, which Android phones have, hands in the scaling as undefined. */}
    <HeaderTitle numberOfLines={2} {...props} {...{ ref: useReaderStart() }} allowFontScaling={false} />
  </crashReporting.Unmasked>
)
