/*
 * Lists sample activities, one row each, so that the pictures `ActivityIcon` picks can be compared
 * by eye. The rows come from the constant `samples` below: its `type` and `device` go to the icon,
 * and the same values are written beside it. A new picture needs only a new entry there.
 */
import { HStack, Typography, useTheme, VStack } from '@habitra/native-ui'
import { ScrollView, View } from 'react-native'
import { ActivityIcon } from '../../../components/ActivityIcon'

/** Every picture of the activity feed, with what brings it. */
export function ActivityFeedIconPlayground() {
  // Rows are keyed by index, as a type may recur with another device. That holds because the list
  // is constant and is never sorted or filtered.
  const { colors, spacing } = useTheme()
  return (
    <ScrollView
      tabIndex={0} // There is nothing else by which the keyboard could scroll.
      style={{ backgroundColor: colors.pageBackground }}
    >
      <VStack spacing={spacing.lg} style={{ padding: spacing.md, marginBottom: spacing.xxxl }}>
        {samples.map(({ type, others, device }, index) => (
          <HStack key={index} spacing={spacing.sm} style={{ paddingHorizontal: spacing.md }}>
            <ActivityIcon item={{ type, device: device ?? 'switch' }} />
            <View style={{ flex: 1, justifyContent: 'center' }}>
              <Typography variation="regular.caps.large">
                {`Type: ${[type, ...(others ? [others] : [])].join(', ')}`}
              </Typography>
              {device && <Typography variation="regular.caps.large">{`Device: ${device}`}</Typography>}
            </View>
          </HStack>
        ))}
      </VStack>
    </ScrollView>
  )
}

interface Sample {
  /**
   * A number or a text, handed to the icon as it is: 100 stays a number.
   */
  type: string | number
  /** Further types with the same picture. */
  others?: string
  /**
   * Left out, the icon is given 'switch' and the row shows no device line.
   */
  device?: string
}

/**
 * `others` is text only and never reaches the icon. So `{ type: 'off', others: '0', device:
 * 'shade' }` draws the icon for 'off' on a shade and reads "Type: off, 0" above "Device: shade".
 */
const samples: readonly Sample[] = [
  { type: 'battery' },
  { type: 'on' },
  { type: 'off' },
  { type: 100, device: 'shade' },
  { type: 'off', others: '0', device: 'shade' },
  { type: 100, device: 'dimmer' },
  { type: 'off', others: '0', device: 'dimmer' },
  { type: 'locked' },
  { type: 'unlocked' },
  { type: 'jammed' },
  { type: 'tamper', others: 'lock_tamper, secure, garage_tamper' },
  { type: 'off', others: '0', device: 'thermostat' },
  { type: 'auto' },
  { type: 'heat' },
  { type: 'cool' },
  { type: 'thermostat_fanauto_low_physical', others: 'fanauto, fanon' },
  { type: 'fanoff' },
  { type: 'unit_automations_pause_disabled', others: 'unit_automations_pause_enabled' },
  { type: 'open' },
  { type: 'closed' },
  { type: 'open', device: 'contact' },
  { type: 'closed', device: 'contact' },
  { type: 'opened', device: 'work' },
  { type: 'closed', device: 'work' },
  { type: 'online' },
  { type: 'offline' },
  { type: 'disabled', others: 'malfunction, stopped' },
  { type: 'armed', others: 'dismissed' },
  { type: 'disarmed' },
  { type: 'triggered' },
  { type: 'true' },
  { type: 'true', device: 'leak' },
  { type: 'true', device: 'motion' },
]
