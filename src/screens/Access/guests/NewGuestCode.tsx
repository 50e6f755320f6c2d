import { Close } from '@habitra/icons'
import { Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import { closeScreen } from '../../../components/Dialogs'
import { useHeaderLeftButton } from '../../../components/HeaderOptions'
import { RetryScreen } from '../../../components/MessageScreen'
import type { GuestAccessRoutes, StackNavigation } from '../../../components/navigation'
import { useSafeContent } from '../../../components/SafeSpace'
import { customFont } from '../../../hooks/branding'
import { useUnitAccessQuery } from '../../../hooks/unitAccess'
import { computeRemainingCodes, getMobileCodes, getPinCodes } from '../../../utils/accessItems'
import { a11y } from '../../../utils/strings'
import type { AccessConfig, ActivationType, UnitAccess } from '../../../utils/unitAccess'
import { NewCodeCard, NewCodeCardsLoading } from './NewCodeCard'
import { localeStrings } from './strings'

/** Asks what kind of code a guest gets. */
export function NewGuestCode() {
  const { spacing } = useTheme()
  const { data: access, isError, refetch } = useUnitAccessQuery()
  const content = useSafeContent({ gap: spacing.md, padding: spacing.md })
  if (isError && !access) return <RetryScreen onRetry={() => void refetch()} />
  return (
    <ScrollView contentContainerStyle={content}>
      {access ? <Kinds access={access} /> : <NewCodeCardsLoading />}
    </ScrollView>
  )
}

function Kinds({ access }: { access: UnitAccess }) {
  const navigation = useNavigation<StackNavigation<GuestAccessRoutes>>()
  useHeaderLeftButton({
    icon: Close,
    'aria-label': a11y.localeStrings.go_back_a11y_label,
    onPress: () => closeScreen(navigation.getParent() ?? navigation),
  })
  const strings = localeStrings
  const description = strings.formatString(
    strings.delivery_guest_caption,
    access.config?.max_building_window_hours ?? 0,
  )
  const kinds: { type: ActivationType; name: string; description: string }[] = [
    { type: 'permanent', name: strings.permanent_guest_title, description: strings.permanent_guest_caption },
    { type: 'temporary', name: strings.temporary_guest_title, description: strings.temporary_guest_caption },
    { type: 'recurring', name: strings.recurring_guest_title, description: strings.recurring_guest_caption },
    { type: 'delivery', name: strings.delivery_guest_title, description },
  ]
  return (
    <>
      <Typography variation="semibold.title.five" aria-level={2} style={{ fontFamily: customFont('Rubik', '600') }}>
        {strings.type_guest_prompt}
      </Typography>
      {kinds
        .filter(({ type }) => getMaximum(access, type) !== 0)
        .map((kind) => (
          <NewCodeCard key={kind.type} {...kind} remaining={getRemaining(access, kind.type)} />
        ))}
    </>
  )
}

const maxima = {
  permanent: 'max_permanent_codes',
  temporary: 'max_temporary_codes',
  recurring: 'max_recurring_codes',
  delivery: 'max_building_codes',
} as const satisfies Record<ActivationType, keyof AccessConfig>

/** Absent where the community sets no limit. */
const getMaximum = ({ config }: UnitAccess, type: ActivationType) => config?.[maxima[type]]

function getRemaining(access: UnitAccess, type: ActivationType) {
  const maximum = getMaximum(access, type)
  if (maximum === undefined) return undefined
  return type === 'delivery'
    ? computeRemainingCodes(maximum, access.delivery?.length ?? 0, 0)
    : computeRemainingCodes(maximum, getPinCodes(type, access).length, getMobileCodes(type, access).length)
}
