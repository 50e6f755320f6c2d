import {
  getCommunityActivity,
  type CommunityActivityEntry,
  type CommunityActivityRequest,
} from '../../utils/communityActivity'
import { readableRecords } from '../../utils/readableRecords'
import type { ServiceRequestKind, ServiceRequestPerson } from './records'
import { localeStrings } from './strings'

/** One change of a service request. */
export interface ServiceRequestActivityRecord {
  id: string
  service_request_id: string
  friendly_id: string
  category: Pick<ServiceRequestKind, 'display_names'>
  change_type: string
  changed_at: string
  created_by: Pick<ServiceRequestPerson, 'display_name' | 'resident'>
}

export const getServiceRequestActivity = (request: CommunityActivityRequest) =>
  getCommunityActivity<ServiceRequestActivityRecord>('service request', request, (records) =>
    readableRecords('service request activity', records, isReadable).flatMap(
      (record) => transformServiceRequestActivityRecord(record) ?? [],
    ),
  )

const isReadable = ({ category, created_by }: ServiceRequestActivityRecord) =>
  Boolean(category?.display_names && created_by)

export function transformServiceRequestActivityRecord(
  record: ServiceRequestActivityRecord,
): CommunityActivityEntry | null {
  const description = getServiceRequestDescription(record)
  if (!description) return null
  return {
    time: record.changed_at,
    type: record.change_type,
    // Staff have no word before their name, which would leave two blanks.
    description: description.replace('  ', ' '),
    subject: 'Service Request',
    id: record.id,
    service_request_id: record.service_request_id,
  }
}

/** The category keeps its English name in both languages. */
function getServiceRequestDescription({
  category,
  change_type,
  created_by,
  friendly_id,
}: ServiceRequestActivityRecord) {
  const { formatString } = localeStrings
  const by = [created_by.resident ? localeStrings.resident : '', created_by.display_name] as const
  switch (change_type) {
    case 'service-request-note-create':
      return formatString(localeStrings.sr_new_comment, ...by)
    case 'service-request-create':
      return formatString(localeStrings.sr_created_activity, friendly_id, ...by)
    case 'service-request-reopen':
      return formatString(localeStrings.sr_closed_to_open_activity, category.display_names.en, friendly_id, ...by)
    case 'service-request-complete':
      return formatString(localeStrings.sr_open_to_closed_activity, category.display_names.en, friendly_id, ...by)
    default:
      console.warn('Unexpected change_type:', change_type, friendly_id)
      return undefined
  }
}
