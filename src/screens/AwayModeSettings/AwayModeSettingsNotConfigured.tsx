import { Button, Chip, plainText, Typography, useTheme, VStack } from '@habitra/native-ui'
import { StackActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import type { RouteParams } from '../../components/navigation'
import { ScreenFoot } from '../../components/ScreenFoot'
import { customFont } from '../../hooks/branding'
import { useGetLanuage } from '../../hooks/language'
import { common } from '../../utils/strings'
import { AwayModeSettingsNotConfiguredIllustration } from './AwayModeSettingsNotConfiguredIllustration'
import { localeStrings } from './strings'

/** Says what away mode is good for, before it is set up. */
export function AwayModeSettingsNotConfigured() {
  const { colors, spacing } = useTheme()
  const toSettings = useNavigateToAwayModeSettings()
  const accent = useGetLanuage() === 'en' ? 'primary' : 'textTitle'
  const centred = { textAlign: 'center' } as const
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={{ flexGrow: 1 }}>
      <VStack align="center" spacing={spacing.xl} style={{ flexGrow: 1, padding: spacing.xl }}>
        <AwayModeSettingsNotConfiguredIllustration />
        <Typography variation="semibold.title.two" style={[centred, { fontFamily: customFont('Rubik', '600') }]}>
          {localeStrings.one_tap}
          <Typography
            {...plainText}
            variation="semibold.title.two"
            color={accent}
            style={{ fontFamily: customFont('Rubik', '600') }}
          >
            {localeStrings.away}
          </Typography>
          {localeStrings.big_savings}
        </Typography>
        <Typography color="textTitle" style={centred}>
          {localeStrings.away_mode_introduction}
        </Typography>
        <VStack align="center" spacing={spacing.sm}>
          <Chip
            style={{ borderColor: colors.info500, backgroundColor: colors.info500 }}
            textStyle={{ color: colors.white }}
          >
            {localeStrings.did_you_know_caps}
          </Chip>
          <Typography color="textTitle" style={centred}>
            {localeStrings.away_mode_savings_explanation}
          </Typography>
          <Typography color="textCaption" style={{ fontSize: 12 }}>
            {localeStrings.source}
          </Typography>
        </VStack>
      </VStack>
      <ScreenFoot>
        <Button onPress={toSettings}>{common.localeStrings.continue}</Button>
      </ScreenFoot>
    </ScrollView>
  )
}

/** The way back from the settings leads past the introduction. */
function useNavigateToAwayModeSettings() {
  const { params } = useRoute<RouteProp<RouteParams, 'AwayModeSettingsNotConfigured'>>()
  const { dispatch } = useNavigation()
  return () => dispatch(StackActions.replace('AwayModeSettings', params))
}
