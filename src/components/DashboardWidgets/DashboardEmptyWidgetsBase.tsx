import { plainText, Pressable, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { common } from '../../utils/strings'
import type { DashboardEmptyWidgetType } from './badges'
import { DashboardWidgetsBase } from './DashboardWidgetsBase'
import type { WidgetMenuProps } from './DashboardWidgetsBaseMenu'
import { type english, localeStrings } from './strings'

interface EmptyFrameProps extends Omit<WidgetMenuProps, 'isDisabledMenu'> {
  type: DashboardEmptyWidgetType
  title: string
  /** Without it there is no button. */
  action?: () => void
  buttonLabel?: string
}

/** A widget with nothing in it yet. */
export function DashboardEmptyWidgetsBase({ action, buttonLabel, ...frame }: EmptyFrameProps) {
  const { isDarkMode, spacing } = useTheme()
  return (
    <DashboardWidgetsBase {...frame}>
      <View style={{ paddingHorizontal: spacing.md, paddingVertical: action ? 0 : spacing.md, gap: spacing.md }}>
        <Typography
          {...plainText}
          variation="semibold.title.six"
          color={isDarkMode ? 'gray400' : 'gray600'}
          style={{ textAlign: 'center' }}
        >
          {localeStrings[labelMap[frame.type]]}
        </Typography>
        {action && <ActionButton label={buttonLabel || common.localeStrings.create_new} onPress={action} />}
      </View>
    </DashboardWidgetsBase>
  )
}

export const labelMap: Record<DashboardEmptyWidgetType, keyof typeof english> = {
  Scenes: 'no_scenes',
  Broadcasts: 'no_messages',
  'Service Requests': 'no_service_requests',
  Packages: 'no_packages',
  Amenities: 'no_amenities',
}

function ActionButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { colorByMode, rounding, spacing } = useTheme()
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => ({
        alignItems: 'center',
        padding: spacing.sm,
        borderRadius: rounding.lg,
        backgroundColor: colorByMode('gray100', pressed ? 'gray700' : 'gray925'),
      })}
    >
      <Typography {...plainText} variation="semibold.title.six" color="textPrimary">
        {label}
      </Typography>
    </Pressable>
  )
}
