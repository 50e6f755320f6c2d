import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Logo, LogoPageCenter } from '../Logo'

/** A page of the tour; without content it shows the wordmark alone. */
export const TourScreen = ({ children }: PropsWithChildren) =>
  children ? (
    <View style={styles.page}>
      <Logo />
      <View style={styles.gap} />
      {children}
    </View>
  ) : (
    <View style={[styles.page, styles.centered]}>
      <LogoPageCenter />
    </View>
  )

const styles = StyleSheet.create({
  /** Below, the tour's footer lies over the page. */
  page: { flex: 1, alignItems: 'center', paddingTop: 72, paddingBottom: 156 },
  centered: { justifyContent: 'center', paddingTop: 0, paddingBottom: 0 },
  /** Gives way on low phones. */
  gap: { height: 92, flexShrink: 1 },
})
