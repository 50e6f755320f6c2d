import { Check } from '@habitra/icons'
import { Typography, useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { a11y } from '../../utils/strings'
import { useHeaderLeftBack, useHeaderRightButton } from '../HeaderOptions'

interface PickerPageProps {
  /** Says what is chosen here. */
  prompt: string
  onDone: () => void
  children: ReactNode
}

/** The page that sets one device; going back from it changes nothing. */
export function PickerPage({ prompt, onDone, children }: PickerPageProps) {
  const { spacing } = useTheme()
  const { bottom } = useSafeAreaInsets()
  useHeaderLeftBack({})
  useHeaderRightButton({ icon: Check, 'aria-label': a11y.localeStrings.done_a11y_label, onPress: onDone })
  return (
    <ScrollView contentContainerStyle={{ padding: spacing.md, paddingBottom: bottom || spacing.md }}>
      <Typography style={{ marginBottom: spacing.md }}>{prompt}</Typography>
      {children}
    </ScrollView>
  )
}
