import { useModalState } from '@habitra/hooks'
import { Close, Pencil } from '@habitra/icons'
import { Button, ConfirmDialog, drawEach, ListEmptyComponent, useTheme } from '@habitra/native-ui'
import { useNavigation, useNavigationState } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { useHeaderLeftButton, useHeaderRightButton, useHeaderTitle } from '../../components/HeaderOptions'
import type { MyAccessRoutes, StackNavigation } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useSafeContent } from '../../components/SafeSpace'
import { ScreenFoot } from '../../components/ScreenFoot'
import { AddPassButton, ViewPassButton } from '../../components/WalletPass'
import { useDeleteAccessCodeMutation, useFollowedUnitAccessQuery } from '../../hooks/unitAccess'
import { useLockCanAddAppleWalletPass, useLockCanViewAppleWalletPass } from '../../hooks/walletPass'
import { isReadOnly, type AccessItem } from '../../utils/accessItems'
import { logEvent } from '../../utils/analytics'
import { a11y, common } from '../../utils/strings'
import { useIsUnitLeft, useUnitInfo } from '../../utils/units'
import { AccessCodeCard } from './cards'
import { editGuestCodeEventData, revokeGuestCodeEventData } from './events'
import { localeStrings } from './strings'
import { getTiming } from './timing'
import { useCloseStack } from './useCloseStack'
import { useLiveAccess } from './useLiveAccess'
import { useShownGroup } from './useShownGroup'

/** Every code and pass of one person who can open the doors. Guests can be edited and revoked here. */
export function Code() {
  const { colors, spacing } = useTheme()
  const { isMyAccess, title, items } = useShownGroup()
  useHeaderTitle(title, !isMyAccess)
  useHeaderLeftButton({
    icon: Close,
    'aria-label': a11y.localeStrings.go_back_a11y_label,
    onPress: useCloseStack(),
  })
  useEditButton(isMyAccess ? [] : items)
  useCloseWithUnit()

  // Shows, as the list does, how the lock gets on with storing or removing a guest's code.
  const { isSuccess } = useFollowedUnitAccessQuery()
  // Another phone may have revoked the codes meanwhile.
  const hasNone = isSuccess && !items.length
  const isForHome = ({ type }: AccessItem) => type === 'resident'
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <ScrollView contentContainerStyle={useSafeContent({ gap: spacing.md, padding: spacing.md }, isMyAccess)}>
        <Cards items={items.filter(isForHome)} />
        {isMyAccess && <WalletPass />}
        <Cards items={items.filter((item) => !isForHome(item))} />
        {hasNone && <ListEmptyComponent title={localeStrings.no_codes} />}
      </ScrollView>
      {!isMyAccess && <Revoke items={items} />}
    </View>
  )
}

/**
 * Closes the codes when the app switches to another unit, for whose codes they would be taken. While a screen above changes one
 * of them, they stay: that screen keeps its unit.
 */
function useCloseWithUnit() {
  const isUnitLeft = useIsUnitLeft()
  const isOnTop = useNavigationState(({ routes }) => routes.at(-1)?.name === 'Code')
  const close = useEffectEvent(useCloseStack())
  useEffect(() => {
    if (isUnitLeft && isOnTop) close()
  }, [isUnitLeft, isOnTop])
}

const Cards = ({ items }: { items: readonly AccessItem[] }) =>
  drawEach(items, (item) => <AccessCodeCard key={`${item.type} ${item.id}`} itemType={item} />)

/** On an iPhone the resident's pass can stand in the phone's wallet, too. */
function WalletPass() {
  const { colors } = useTheme()
  const canAdd = useLockCanAddAppleWalletPass()
  const canView = useLockCanViewAppleWalletPass()
  if (canAdd) return <AddPassButton style={{ width: '100%', height: 56 }} rounding={12} inverseColor={colors.primary} />
  return canView && <ViewPassButton />
}

/** Only a guest whose codes are all on the unit's locks can be changed. */
function useEditButton(items: readonly AccessItem[]) {
  const { navigate } = useNavigation<StackNavigation<MyAccessRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  // A kind of code that this version doesn't know has no form.
  const known = items.filter((item) => getTiming(item))
  const canEdit =
    known.some(({ type }) => type === 'guest') && !items.some((item) => isReadOnly(item) || item.credentialType)
  const edit = () => {
    const onLock = known.filter(({ locations }) => locations.includes('unit'))
    // An expired code is edited only when the guest has no other code.
    const accessItem = onLock.find((item) => getTiming(item) !== 'expired') ?? onLock[0] ?? known[0]
    if (!accessItem) return
    logEvent(editGuestCodeEventData)
    navigate('EditAccess', { accessItem })
  }
  useHeaderRightButton(
    canEdit
      ? {
          icon: Pencil,
          'aria-label': a11y.localeStrings.open_menu_a11y_label,
          onPress: () => unavailableOffline(edit),
        }
      : null,
  )
}

function Revoke({ items }: { items: readonly AccessItem[] }) {
  const closeStack = useCloseStack()
  const { unavailableOffline } = useOfflineBannerContext()
  const dialog = useModalState()
  const { data: unit } = useUnitInfo()
  const { mutateAsync: deleteAccess, isPending } = useDeleteAccessCodeMutation({
    unitId: unit?.unitId,
    hubId: unit?.hubId,
  })
  // The platform can't revoke a delivery code.
  const revocable = items.filter(({ type, capabilities }) => type !== 'delivery' && capabilities?.includes('revoke'))
  const isOffered = useLiveAccess(() => revocable.some((item) => getTiming(item) !== 'expired'))
  const [asked, setAsked] = useState(revocable)
  const ask = () => {
    setAsked(revocable)
    dialog.onOpen()
  }
  const revoke = async () => {
    logEvent(revokeGuestCodeEventData)
    // When the guest's codes can't be read just now, those that the dialog has asked about are revoked.
    const accessItems = revocable.length > 0 ? revocable : asked
    try {
      await deleteAccess({ accessItems })
    } catch {
      dialog.onClose()
      return // The mutation has told the resident.
    }
    dialog.onClose()
    closeStack()
  }
  const { revoke_access, revoke_access_confirm_title, revoke_access_confirm_text } = localeStrings
  return (
    <>
      {isOffered && (
        <ScreenFoot>
          <Button size="small" color="destructive" onPress={() => unavailableOffline(ask)}>
            {revoke_access}
          </Button>
        </ScreenFoot>
      )}
      <ConfirmDialog
        visible={dialog.visible}
        title={revoke_access_confirm_title}
        description={revoke_access_confirm_text}
        confirmText={common.localeStrings.confirm}
        cancelText={common.localeStrings.cancel}
        confirmButtonLoading={isPending}
        onConfirm={revoke}
        onClose={dialog.onClose}
      />
    </>
  )
}
