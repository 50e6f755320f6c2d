import { CircularProgress, Typography, useTheme } from '@habitra/native-ui'
import { useEffect } from 'react'
import { AccessibilityInfo, Platform, View } from 'react-native'
import { Page } from './Page'

interface HubWaitPageProps {
  title: string
  text?: string
  /** Per cent. */
  progress: number
}

/** How far a wait for the hub has come. */
export function HubWaitPage({ title, text, progress }: HubWaitPageProps) {
  const { spacing } = useTheme()
  return (
    <Page style={{ alignItems: 'center', justifyContent: 'center', gap: spacing.lg }}>
      <Typography weight="semibold" style={{ textAlign: 'center' }}>
        {title}
      </Typography>
      {text && <Typography style={{ textAlign: 'center' }}>{text}</Typography>}
      <View
        accessible
        role="progressbar"
        aria-label={title}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={progress}
      >
        <CircularProgress size="large" progress={progress} />
      </View>
      <Spoken>{`${title} ${progress - (progress % SPOKEN_STEP)}%`}</Spoken>
    </Page>
  )
}

/** Per cent: a screen reader that told each one would never be silent. */
const SPOKEN_STEP = 20

/** For screen readers, which tell each new text. An iPhone's has to be told. */
function Spoken({ children }: { children: string }) {
  useEffect(() => {
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(children)
  }, [children])
  return (
    <View aria-live="polite" style={{ position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0.01 }}>
      <Typography>{children}</Typography>
    </View>
  )
}
