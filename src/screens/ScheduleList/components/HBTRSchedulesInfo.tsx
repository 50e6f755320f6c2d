import { HStack, Typography, useTheme, VStack } from '@habitra/native-ui'
import { View } from 'react-native'
import { HBTRScheduleIcon } from '../../../components/HBTRScheduleIcon'
import { settings } from '../../../utils/settings'
import { useLinking } from '../../../utils/support'
import { presetStrings } from '../presetStrings'

/** Says what the community's schedules are good for. */
export function HBTRSchedulesInfo() {
  const { colors, spacing } = useTheme()
  const { openURL } = useLinking()
  return (
    <VStack spacing={spacing.md}>
      <HStack align="center" spacing={spacing.md}>
        <View
          style={{
            width: 60,
            height: 60,
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: 30,
            backgroundColor: colors.turquoiseMutedBackground,
          }}
        >
          <HBTRScheduleIcon size={36} color={colors.turquoisePrimary} />
        </View>
        <Typography variation="semibold.title.four" aria-level={1} style={{ flex: 1 }}>
          {presetStrings.infoTitle}
        </Typography>
      </HStack>
      <Typography>{presetStrings.infoBody}</Typography>
      <Typography
        role="link"
        variation="semibold.body.medium"
        onPress={() => openURL(settings.scheduleHelpUrl)}
        style={{ alignSelf: 'flex-start', textDecorationLine: 'underline' }}
      >
        {presetStrings.infoLink}
      </Typography>
    </VStack>
  )
}
