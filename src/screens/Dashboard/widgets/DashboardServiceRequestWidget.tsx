import { Button, Pressable, Skeleton, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { isValid } from 'date-fns'
import { StyleSheet, View } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { useWidgetMenu } from '../../../components/DashboardWidgets'
import { MenuIcon } from '../../../components/Menu'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { UnreadMark } from '../../../components/UnreadDot'
import { useFormatDate } from '../../../hooks/language'
import { logEvent } from '../../../utils/analytics'
import { getLocalizedText } from '../../../utils/localizedText'
import { common } from '../../../utils/strings'
import {
  RequestStatusBadge,
  requestViewedEvent,
  useListServiceRequestsQuery,
  type ServiceRequestRecord,
} from '../../ServiceRequests'
import { CardsWidget, useActivityOption } from './CardsWidget'
import { serviceRequestCreated } from './events'
import { localeStrings } from './strings'

/** What the resident has asked the community's staff to see to. */
export default function DashboardServiceRequestWidget({ unitId }: { unitId: number | undefined }) {
  const { isUnread, ...list } = useListServiceRequestsQuery({ unitId })
  const { navigate } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const { service_requests } = useWidgetMenu()
  const activity = useActivityOption()
  const create = () =>
    void unavailableOffline(() => {
      navigate('NewServiceRequest')
      logEvent(serviceRequestCreated)
    })
  return (
    <CardsWidget
      type="Service Requests"
      title={common.localeStrings.service_requests}
      options={[
        activity,
        { label: localeStrings.create_new_service_request, StartAdornment: MenuIcon.Wrench, onPress: create },
        ...service_requests,
      ]}
      action={create}
      list={list}
      placeholder={<Skeleton width={260} height={96} />}
      renderCard={(request, width) => (
        <ServiceRequestCard
          key={request.service_request_id}
          serviceRequest={request}
          width={width}
          isUnread={isUnread(request.service_request_id)}
        />
      )}
    />
  )
}

interface ServiceRequestCardProps {
  serviceRequest: ServiceRequestRecord
  width: number
  isUnread: boolean
}

function ServiceRequestCard({ serviceRequest, width, isUnread }: ServiceRequestCardProps) {
  const { service_request_id: id, category, subcategory, objective_text, created_at } = serviceRequest
  const { colorByMode, rounding, spacing } = useTheme()
  const { navigate } = useNavigation()
  const grey = colorByMode('gray700', 'gray400')
  const kind = getLocalizedText(category.display_names)
  const subkind = subcategory && getLocalizedText(subcategory.display_names)
  const detail = subkind && ` • ${subkind}`
  const open = () => {
    navigate('ServiceRequest', { id })
    logEvent(requestViewedEvent(serviceRequest))
  }
  return (
    <View
      style={{
        width,
        gap: spacing.xs,
        padding: spacing.sm,
        borderRadius: rounding.lg,
        backgroundColor: colorByMode('gray075', 'gray925'),
      }}
    >
      {/* Behind the texts, as the card holds a second button. */}
      <Pressable
        role="button"
        aria-label={`${kind}${detail || ''}`}
        onPress={open}
        style={[StyleSheet.absoluteFill, { borderRadius: rounding.lg }]}
      />
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs, pointerEvents: 'none' }}>
        <Typography aria-hidden variation="semibold.caption.large" numberOfLines={1} style={{ flex: 1 }}>
          {kind}
          {detail && (
            <Typography variation="semibold.caption.large" style={{ color: grey }}>
              {detail}
            </Typography>
          )}
        </Typography>
        {isUnread && <UnreadMark />}
      </View>
      <View style={{ pointerEvents: 'none' }}>
        <crashReporting.Masked>
          <Typography variation="regular.body.small" weight="regular" numberOfLines={2}>
            {objective_text}
          </Typography>
        </crashReporting.Masked>
      </View>
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: spacing.xs,
          marginTop: 'auto',
          pointerEvents: 'box-none',
        }}
      >
        <View style={{ pointerEvents: 'none' }}>
          <Typography variation="regular.body.small" style={{ color: grey }}>
            {localeStrings.formatString(localeStrings.submitted, useCreationDay(created_at))}
          </Typography>
        </View>
        <Outcome serviceRequest={serviceRequest} />
      </View>
    </View>
  )
}

function useCreationDay(createdAt: string) {
  const { format } = useFormatDate()
  const time = new Date(createdAt)
  return isValid(time) ? format(time, 'MMM d') : ''
}

function Outcome({ serviceRequest }: Pick<ServiceRequestCardProps, 'serviceRequest'>) {
  const { navigate } = useNavigation()
  const { service_request_id: id, can_rate } = serviceRequest
  if (can_rate)
    return (
      <Button size="x-small" variation="outlined" onPress={() => navigate('RateServiceRequest', { id })}>
        {common.localeStrings.rate}
      </Button>
    )
  return (
    <RequestStatusBadge
      request={serviceRequest}
      size="semibold.title.four"
      style={{ height: 24, pointerEvents: 'none' }}
    />
  )
}
