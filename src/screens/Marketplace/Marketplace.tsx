/*
 * Shows the integrations as cards in two columns and decides for each tap where it leads. A
 * service with something to tell opens the Benefits screen, and the others go straight to the
 * dialog for leaving the app.
 */
import { useModalState } from '@habitra/hooks'
import { Box, CardFlatList, PressableOpacity, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { LeavingAppDialog } from '../../components/Dialogs'
import type { MoreRoutes, StackNavigation } from '../../components/navigation'
import { useSafeContent } from '../../components/SafeSpace'
import type { MarketplaceIntegration } from '../../utils/marketplace'
import { MarketplaceLogo } from './MarketplaceLogo'
import { useIntegrations } from './useIntegrations'

/** The services that residents can use together with their home. */
export function Marketplace() {
  const { colors, spacing } = useTheme()
  // `useIntegrations` and `useSafeContent` are hooks although they stand among the props: they
  // must run at every render, so no condition or early return may come before them.
  return (
    <CardFlatList
      data={useIntegrations()}
      numColumns={2}
      totalPages={1}
      ItemComponent={MarketplaceItem}
      ListFooterComponent={null}
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ padding: spacing.md })}
    />
  )
}

/**
 * Every card keeps its own modal state and its own dialog, so opening one leaves the others
 * closed.
 */
function MarketplaceItem({ item }: { item: MarketplaceIntegration }) {
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  const { visible, onOpen, onClose } = useModalState()
  // An empty `benefits` array counts as present and still opens the Benefits screen. An item that
  // has only `benefitsContinued` doesn't, and shows the dialog.
  const open = () => (item.benefits || item.benefitsIntro ? navigate('Benefits', item) : onOpen())
  return (
    <>
      <MarketplaceCard item={item} onPress={open} />
      <LeavingAppDialog linkTo={item.href} shouldShow={visible} setShouldShow={onClose} />
    </>
  )
}

interface MarketplaceCardProps {
  item: MarketplaceIntegration
  onPress: () => void
}

/**
 * The logo is hidden from screen readers, so `accessibilityLabel` is all that they get to read. On
 * a card 150 points wide the ratio of 1.5 would give a height of 100, and the minimum of 104 takes
 * over.
 */
const MarketplaceCard = ({ item: { accessibilityLabel, icon }, onPress }: MarketplaceCardProps) => (
  <PressableOpacity role="button" aria-label={accessibilityLabel} onPress={onPress}>
    {/* High enough for a name of two lines below its picture. */}
    <Box style={{ aspectRatio: 1.5, minHeight: 104, justifyContent: 'space-between' }}>
      <MarketplaceLogo type={icon.type} aspectRatio={2} />
    </Box>
  </PressableOpacity>
)
