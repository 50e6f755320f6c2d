import { Calendar, ChevronRight, Door, Home } from '@habitra/icons'
import { Chip, plainText, PressableOpacity, Skeleton, Typography, useTheme, WhileLoading } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { parseISO } from 'date-fns'
import { View } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { BodyField, FieldIcon, pictureWidth } from '../../../components/DetailField'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { Photo } from '../../../components/Photo'
import { useFormatDate } from '../../../hooks/language'
import { a11y, common } from '../../../utils/strings'
import { useUnitInfo } from '../../../utils/units'
import type { ServiceRequestRecord } from '../records'
import { isUnderWay } from '../status'
import { CategoryTile } from './CategoryTile'
import { localeStrings } from './strings'
import { useGetServiceRequestsLocation } from './useGetServiceRequestsLocation'

/** What the request is about, and when the staff may come. */
export function Details({ request }: { request: ServiceRequestRecord | undefined }) {
  const { preferences } = useGetServiceRequestsLocation()
  // Until it is known the row keeps its place: the comment field below would jump.
  const hasAppointments = preferences?.showAppointmentPreferenceFields ?? true
  if (!request) return <LoadingCategory />
  const { is_emergency, objective_media, objective_text, entry_permission, entry_instructions } = request
  const { enter_any_time, contact_first, location } = common.localeStrings
  return (
    <>
      {is_emergency && (
        <Chip variation="muted" color="error" size="small" style={{ alignSelf: 'flex-start' }}>
          {localeStrings.urgent}
        </Chip>
      )}
      <CategorySection request={request} />
      {objective_media[0] && <PhotoButton photo={objective_media[0]} />}
      <crashReporting.Masked>
        <BodyField label={localeStrings.description} value={objective_text || '—'} />
      </crashReporting.Masked>
      <BodyField label={location} value={localeStrings.my_residence} picture={<FieldIcon icon={Home} />} />
      {isUnderWay(request) && hasAppointments && <AppointmentPreference request={request} disabled={!preferences} />}
      <View>
        <BodyField
          label={localeStrings.entry_preferences}
          value={{ anytime: enter_any_time, contactFirst: contact_first }[entry_permission] ?? '—'}
          picture={<FieldIcon icon={Door} />}
        />
        <EntryInstructions text={entry_instructions} />
      </View>
    </>
  )
}

function EntryInstructions({ text }: { text: string }) {
  const { colorByMode, spacing } = useTheme()
  if (!text) return null
  return (
    <crashReporting.Masked>
      <Typography
        variation="regular.caption.large"
        // In line with the text above it, which stands beside an icon.
        style={{
          marginTop: spacing.xxs,
          marginLeft: pictureWidth + spacing.md,
          color: colorByMode('gray700', 'gray300'),
        }}
      >
        {localeStrings.formatString(localeStrings.entry_instructions_appended, text)}
      </Typography>
    </crashReporting.Masked>
  )
}

/** By their English names in both languages. */
function CategorySection({ request }: { request: ServiceRequestRecord }) {
  const { colorByMode, spacing } = useTheme()
  const { category, subcategory, workspace } = request
  const grey = { color: colorByMode('gray600', 'gray400') }
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}>
      <CategoryTile request={request} size={44} />
      <View style={{ flex: 1 }}>
        <Typography {...plainText} variation="semibold.title.five">
          {category.display_names.en}
          {subcategory && <Typography style={grey}>{` • ${subcategory.display_names.en}`}</Typography>}
        </Typography>
        <Typography variation="regular.body.small">{workspace.display_names.en}</Typography>
      </View>
    </View>
  )
}

function LoadingCategory() {
  const { spacing } = useTheme()
  return (
    <WhileLoading style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}>
      <CategoryTile request={undefined} size={44} />
      <Skeleton width={180} textVariation="semibold.title.five" />
    </WhileLoading>
  )
}

function PhotoButton({ photo: { preview, full } }: { photo: ServiceRequestRecord['objective_media'][number] }) {
  const { navigate } = useNavigation()
  return (
    <PressableOpacity
      role="button"
      aria-label={common.localeStrings.photo}
      onPress={() => navigate('ImageDisplay', { sourceUrl: full.url })}
      style={{ alignSelf: 'flex-start' }}
    >
      <Photo uri={preview.url} style={{ width: 100, height: 100, borderRadius: 4 }} />
    </PressableOpacity>
  )
}

function AppointmentPreference({ request, disabled }: { request: ServiceRequestRecord; disabled: boolean }) {
  const { service_request_id: serviceRequestId, appt_pref_loc_date: day, appt_pref_timeframe } = request
  const { colors } = useTheme()
  const { format } = useFormatDate()
  const { navigate } = useNavigation()
  const { data: unit } = useUnitInfo()
  const { unavailableOffline } = useOfflineBannerContext()
  return (
    <PressableOpacity
      role="button"
      accessibilityHint={a11y.localeStrings.sr_edit_preference_a11y_label}
      disabled={disabled}
      onPress={() => unavailableOffline(() => navigate('EditAppointmentPreference', { serviceRequestId, unit }))}
    >
      <BodyField
        label={localeStrings.appointment_preference}
        value={day ? `${format(parseISO(day), 'EEE PP')}, ${appt_pref_timeframe}` : localeStrings.no_preference}
        picture={<FieldIcon icon={Calendar} />}
        action={<ChevronRight size={24} color={colors.primary} />}
      />
    </PressableOpacity>
  )
}
