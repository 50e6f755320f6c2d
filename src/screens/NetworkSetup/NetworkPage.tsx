import { ActivityIndicator, LiveRegion, Typography, useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { ScreenFoot } from '../../components/ScreenFoot'

interface NetworkPageProps {
  title: string
  text?: string
  /** Shows that something is going on. */
  isWaiting?: boolean
  children: ReactNode
  /** The buttons at the foot. */
  foot?: ReactNode
}

/** A step of the set-up: what it is about, and a picture. */
export function NetworkPage({ title, text, isWaiting = false, children, foot }: NetworkPageProps) {
  const { colors, spacing } = useTheme()
  const { isOnline, banner } = useOfflineBannerContext()
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={{ flexGrow: 1 }}>
      {/* A wait goes on only with a network, and has nothing to tap that would say so. */}
      {!isOnline && banner && <View style={{ padding: spacing.md }}>{banner}</View>}
      <View style={{ flexGrow: 1, justifyContent: 'center', gap: spacing.lg, padding: spacing.md }}>
        {/* What a wait has led to is told, too. */}
        <LiveRegion
          text={title}
          style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.sm }}
        >
          <Typography aria-level={2} variation="semibold.title.four" style={{ flexShrink: 1, textAlign: 'center' }}>
            {title}
          </Typography>
          {isWaiting && <ActivityIndicator size={24} color={colors.textPrimary} />}
        </LiveRegion>
        {text && <Typography style={{ textAlign: 'center' }}>{text}</Typography>}
        {children}
      </View>
      {foot && <ScreenFoot style={{ gap: spacing.md }}>{foot}</ScreenFoot>}
    </ScrollView>
  )
}
