import { ActionSheetBase, ActionSheetProviderBase, type ActionSheetBaseProps } from '@habitra/shared-ui'
import type { PropsWithChildren } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** An action sheet that keeps clear of the phone's own edge. */
export const ActionSheet = (props: ActionSheetBaseProps) => (
  <ActionSheetBase {...props} deviceInsets={useSafeAreaInsets()} />
)

/** Stands around all screens: they share one sheet. */
export const ActionSheetProvider = ({ children }: PropsWithChildren) => (
  <ActionSheetProviderBase ActionSheet={ActionSheet}>{children}</ActionSheetProviderBase>
)
