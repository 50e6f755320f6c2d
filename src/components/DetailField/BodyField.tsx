import type { IconComponent } from '@habitra/icons'
import { Typography, useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'

interface BodyFieldProps {
  label: string
  value: string
  spokenValue?: string
  picture?: ReactNode
  action?: ReactNode
}

/** What stands beside the texts of a field, whatever its own size: so the texts of all fields begin in one line. */
export const pictureWidth = 32

/** A longer text of a record, under its heading. */
export function BodyField({ label, value, spokenValue, picture, action }: BodyFieldProps) {
  const { spacing } = useTheme()
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.md }}>
      {picture && <View style={{ width: pictureWidth, alignItems: 'center' }}>{picture}</View>}
      <View style={{ flex: 1 }}>
        <Typography role="heading" aria-level={2} variation="semibold.title.six" color="primary">
          {label}
        </Typography>
        <Typography aria-label={spokenValue}>{value}</Typography>
      </View>
      {action}
    </View>
  )
}

/** The `picture` of a field that has an icon. */
export const FieldIcon = ({ icon: Icon }: { icon: IconComponent }) => (
  <Icon size={30} color={useTheme().colors.textCaption} />
)
