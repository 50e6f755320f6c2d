/*
 * Shows one package with its details and comments, and marks it as viewed and its news as read.
 * The id comes from the route; the package and its comments are two queries that are refreshed
 * together. A 404 gives RecordGone, an error or a pause without an item gives RetryScreen, and
 * otherwise the page stands, with a skeleton until the item arrives. The parts that read the
 * record sit in boundaries of their own, apart from the comments.
 */
import { useQueryRefresh } from '@habitra/hooks'
import { Barcode, ClipboardFilled, ShieldSecure } from '@habitra/icons'
import {
  Chip,
  IconButton,
  Pressable,
  RecordBoundary,
  Skeleton,
  Typography,
  useTheme,
  WhileLoading,
} from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { RefreshControl, View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { BodyField, DetailField, DetailRow, FieldIcon } from '../../components/DetailField'
import { useCloseToCommunity, useHeaderTitle } from '../../components/HeaderOptions'
import { KeyboardScrollView } from '../../components/KeyboardScrollView'
import { RecordGone, RetryScreen } from '../../components/MessageScreen'
import type { RouteParams } from '../../components/navigation'
import { CarrierIcon, PackageTypeIcon } from '../../components/PackageIcons'
import { Photo } from '../../components/Photo'
import { useSafeContent } from '../../components/SafeSpace'
import { UnsentText } from '../../components/UnsentText'
import { useFormatDate } from '../../hooks/language'
import { getNewsOf } from '../../hooks/notifications'
import {
  getListPackagesQueryKey,
  useGetPackageQuery,
  useListPackageCommentsQuery,
  useSetViewedPackage,
} from '../../hooks/packages'
import { useMarkResidentNotificationsRead } from '../../hooks/residentNotifications'
import { useClipboard } from '../../hooks/useClipboard'
import { statusOf } from '../../utils/http'
import {
  formatCarrierText,
  formatPackageCondition,
  formatPackageText,
  getChipText,
  packageStrings,
  type PackageRecord,
} from '../../utils/packages'
import { isTime } from '../../utils/dates'
import { toText } from '../../utils/readableRecords'
import { spellDigits } from '../../utils/spellDigits'
import { useUnitId } from '../../utils/units'
import { PackageComments } from './PackageComments'
import { localeStrings } from './strings'

/** Everything that the front desk knows about one package. Opening the screen marks the package as seen on this phone. */
export function PackageDetails() {
  const { colors, spacing } = useTheme()
  const { id } = useRoute<RouteProp<RouteParams, 'PackageDetails'>>().params
  const unitId = useUnitId()
  const one = { unitId, packageId: id }
  const { data, error, isPaused, refetch } = useGetPackageQuery(one)
  const pull = useQueryRefresh({ refetch })
  // Asked for with the id from the route, so it need not wait for the package, from which
  // PackageComments takes its id. Here it serves the count, the refresh and the spinner.
  const comments = useListPackageCommentsQuery(one)
  const item = data?.package
  // Set by PackageComments through onEnd. It lives here because RecordGone replaces the whole
  // page, comments included, and is still given the text.
  const [unsent, setUnsent] = useState('')
  useViewed(id)
  // Until the unit is known, unit_id is empty and enabled is false. shown changes with the status
  // and with the number of comments: when a third one arrives, the 2 at its end becomes 3.
  useMarkResidentNotificationsRead(
    {
      unit_id: unitId ? [unitId] : [],
      event_type: getNewsOf('PackageDetails'),
      custom_data: { package_id: [id] },
    },
    {
      enabled: unitId !== undefined,
      shown: `${item?.status} ${comments.totalRecords}`,
    },
  )
  useHeaderTitle(toText(item?.friendly_id) ?? '')
  useCloseToCommunity({ screen: 'PackagesList' }, packageStrings.back_a11y_label)
  // A hook, so it is called up here: below the early returns it would be skipped in some renders.
  const content = useSafeContent({ paddingBottom: spacing.xxl })
  // Comes before the page, so a package that is gone is not shown from data read earlier.
  if (statusOf(error) === 404) {
    return (
      <RecordGone listedIn={getListPackagesQueryKey({ unitId })}>
        <UnsentText text={unsent} />
      </RecordGone>
    )
  }
  // An item read earlier stays on the page when a later read fails. A paused read is waiting for a
  // connection and brings no error, so without isPaused the skeleton would stay.
  if (!item && (error || isPaused)) return <RetryScreen onRetry={() => void refetch()} />

  const refresh = () => {
    void comments.onRefresh()
    void pull.onRefresh()
  }
  return (
    <KeyboardScrollView
      refreshControl={<RefreshControl refreshing={pull.refreshing || comments.refreshing} onRefresh={refresh} />}
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={content}
    >
      <RecordBoundary record={item}>
        <Details item={item} />
      </RecordBoundary>
      <View style={{ gap: spacing.lg, padding: spacing.md }}>
        <RecordBoundary record={item}>
          {item ? <PackageType subType={item.sub_type} /> : <LoadingSkeleton />}
        </RecordBoundary>
        <RecordBoundary record={item}>{item && <Contents item={item} />}</RecordBoundary>
        <PackageComments packageItem={item} onEnd={setUnsent} />
      </View>
    </KeyboardScrollView>
  )
}

function useViewed(id: number) {
  const setViewed = useSetViewedPackage()
  // Calls the latest setViewed, while the effect below runs just on opening and when the id
  // changes.
  const view = useEffectEvent(() => setViewed(id))
  useEffect(() => view(), [id])
}

function Details({ item }: { item: PackageRecord | undefined }) {
  const { colors, spacing } = useTheme()
  const { format } = useFormatDate()
  // These are labels, not fields of the record. The received_by label stands over
  // created_by.display_name, while item.received_by is shown under the resident label.
  const { reference, received_by, received_on, delivered_on, resident } = packageStrings
  // Decides chip, label and date together. A package created on 1 May and completed on 3 May shows
  // the success chip and 3 May under delivered_on; before that it shows the info chip and 1 May
  // under received_on.
  const completedAt = item?.completed_at
  const date = completedAt ?? item?.created_at
  return (
    <View
      style={{
        // Where the columns would get too narrow for their words, the chip stands above them.
        flexDirection: 'row-reverse',
        flexWrap: 'wrap',
        gap: spacing.md,
        padding: spacing.md,
        backgroundColor: colors.backgroundMuted,
      }}
    >
      <Chip
        variation="muted" // White on the solid blue is hard to read.
        color={completedAt ? 'success' : 'info'}
        size="small"
        corners="badge"
        textStyle={{ textTransform: 'uppercase' }}
        style={{ alignSelf: 'flex-start' }}
      >
        {getChipText(Boolean(completedAt))}
      </Chip>
      <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 200, gap: spacing.md }}>
        <DetailRow>
          <DetailField
            label={reference}
            value={item?.friendly_id}
            spokenLabel={packageStrings.package_reference_number_a11y}
            spokenValue={spellDigits(item?.friendly_id)}
          />
          <DetailField
            label={completedAt ? delivered_on : received_on}
            value={date && isTime(date) ? format(date, 'PP, h:mm a') : undefined}
          />
        </DetailRow>
        <DetailRow>
          <DetailField label={received_by} value={item?.created_by.display_name} />
          <crashReporting.Masked>
            <DetailField label={resident} value={item?.received_by} />
          </crashReporting.Masked>
        </DetailRow>
      </View>
    </View>
  )
}

function PackageType({ subType }: { subType: string }) {
  const { spacing } = useTheme()
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}>
      <PackageTypeIcon subType={subType} size={24} />
      <Typography variation="semibold.body.medium" numberOfLines={1} style={{ flex: 1 }}>
        {formatPackageText(subType)}
      </Typography>
    </View>
  )
}

/**
 * A field without a value is left out. The texts use a ternary with null, because with && an empty
 * text would itself be rendered, and React Native wants text inside a Text component.
 */
function Contents({ item }: { item: PackageRecord }) {
  const { rounding } = useTheme()
  const { navigate } = useNavigation()
  const { setString } = useClipboard()
  const { photos, description, carrier, tracking_number } = item
  // Just the first photo is shown; an empty list gives undefined, and the picture is left out. The
  // page loads the thumbnail, and a press opens the full size.
  const [photo] = photos
  const condition = formatPackageCondition(item.condition)
  return (
    <>
      {photo && (
        <Pressable
          role="button"
          aria-label={localeStrings.photo}
          hitSlop={6}
          onPress={() => navigate('ImageDisplay', { sourceUrl: photo.full.url })}
          style={{ alignSelf: 'flex-start' }}
        >
          <Photo uri={photo.thumbnail.url} style={{ width: 116, height: 100, borderRadius: rounding.md }} />
        </Pressable>
      )}
      {description ? <BodyField label={packageStrings.description} value={description} /> : null}
      {carrier ? (
        <BodyField
          label={packageStrings.carrier}
          value={formatCarrierText(carrier)}
          picture={<CarrierIcon carrier={carrier} />}
        />
      ) : null}
      {tracking_number ? (
        <BodyField
          label={packageStrings.tracking_number}
          value={tracking_number}
          spokenValue={spellDigits(tracking_number)}
          picture={<FieldIcon icon={Barcode} />}
          action={
            <IconButton
              variation="plain"
              icon={ClipboardFilled}
              aria-label={localeStrings.copy}
              onPress={() => setString(tracking_number)}
            />
          }
        />
      ) : null}
      {condition ? (
        <BodyField label={packageStrings.condition} value={condition} picture={<FieldIcon icon={ShieldSecure} />} />
      ) : null}
    </>
  )
}

/**
 * Holds the place of PackageType with the same row, gap and text variation, so the page moves
 * little when the item arrives.
 */
function LoadingSkeleton() {
  const { spacing } = useTheme()
  return (
    <WhileLoading style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}>
      <Skeleton width={44} height={44} />
      <Skeleton width={150} textVariation="semibold.body.medium" />
    </WhileLoading>
  )
}
