/*
 * Offers the switch for Sabbath mode and controls the header's left button by the same stored
 * value. The value is read from storage, passed through useStoredSwitch and spread into the row,
 * which appears once the value is known. The hook for the back button is exported, so other
 * screens can lead to the settings in the same way.
 */
import { ChevronLeft } from '@habitra/icons'
import { AssistiveText, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import { returnTo } from '../../utils/returnTo'
import { useSabbathMode, useSetSabbathMode } from '../../utils/storage'
import { a11y, common } from '../../utils/strings'
import { useSettingsAssistiveTextStyle } from './settingsStyle'
import { localeStrings } from './strings'
import { SwitchRow } from './SwitchRow'
import { useStoredSwitch } from './useStoredSwitch'

/** Turns Sabbath mode on and off: the way back opens with it off. */
export function AdditionalSettings() {
  const { colors, spacing } = useTheme()
  const { assistiveTextStyle } = useSettingsAssistiveTextStyle()
  const { data: isOn } = useSabbathMode()
  const { mutateAsync: setSabbathMode } = useSetSabbathMode()
  const sabbathMode = useStoredSwitch(isOn, setSabbathMode)
  // Compares with false on purpose: while the value is still undefined there is no back button
  // either, just as when the mode is on.
  useBackToSettings(isOn === false)
  return (
    <ScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ gap: spacing.xxs, padding: spacing.md }}
    >
      <AssistiveText style={assistiveTextStyle}>{localeStrings.sabbath_mode_explanation}</AssistiveText>
      {isOn !== undefined && <SwitchRow label={common.localeStrings.sabbath_mode} {...sabbathMode} />}
    </ScrollView>
  )
}

/** These screens stand above the account, also when they were opened from elsewhere. */
export function useBackToSettings(isOpen = true) {
  const { dispatch } = useNavigation()
  const back = {
    icon: ChevronLeft,
    'aria-label': a11y.localeStrings.go_back_a11y_label,
    // A plain goBack would lead to whichever screen opened this one.
    onPress: () => dispatch(returnTo('MoreNavigator', { screen: 'Settings' })),
  }
  useHeaderLeftButton(isOpen ? back : null)
}
