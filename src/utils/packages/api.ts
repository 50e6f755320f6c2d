import type { PaginatedResponse } from '@habitra/hooks'
import { getCommunityActivity, type CommunityActivityEntry, type CommunityActivityRequest } from '../communityActivity'
import { answerWith, api, apiPath } from '../http'
import { listOf, readablePage, readableRecord, readableRecords, withAuthor, withTexts } from '../readableRecords'
import { activityStrings } from './strings'
import { formatPackageCondition, getPackagesActivityFeedEntryText } from './texts'
import type { PackageComment, PackageRecord } from './types'

export interface InUnit {
  unitId: number | undefined
}
export interface OnePackage extends InUnit {
  packageId: number | undefined
}

const pathOfAll = ({ unitId }: InUnit) => apiPath`/v2/units/${unitId}/packages`
const pathOf = ({ unitId, packageId }: OnePackage) => apiPath`/v2/units/${unitId}/packages/${packageId}`

export async function listPackages({
  unitId,
  page,
  limit,
}: InUnit & { page: number; limit: number }): Promise<PaginatedResponse<PackageRecord>> {
  const data = await api.get<PaginatedResponse<PackageRecord>>(pathOfAll({ unitId }), { params: { limit, page } })
  return readablePage('packages', data, page, isReadable, withReadableMembers)
}

const isReadable = ({ id }: Partial<PackageRecord>) => Boolean(id)

/** With those photos that can be shown. Whoever has received a parcel and whenever, it waits for the resident. */
const withReadableMembers = (item: PackageRecord): PackageRecord => ({
  ...withTexts(withAuthor(item), [
    'friendly_id',
    'sub_type',
    'description',
    'carrier',
    'tracking_number',
    'condition',
    'received_by',
  ]),
  photos: listOf(item.photos).filter((photo) => photo?.thumbnail?.url && photo.full?.url),
})

export async function getPackage(one: OnePackage) {
  const data = await api.get<{ package: PackageRecord }>(pathOf(one))
  return { package: withReadableMembers(readableRecord('package', data.package, isReadable)) }
}

export async function listPackageComments({
  unitId,
  packageId,
  ...params
}: OnePackage & { page: number }): Promise<PaginatedResponse<PackageComment>> {
  const path = `${pathOf({ unitId, packageId })}/comments`
  const data = await api.get<PaginatedResponse<PackageComment>>(path, { params })
  return readablePage('comments', data, params.page, ({ id }) => Boolean(id), withAuthor)
}

export async function createPackageComment({ payload, ...one }: OnePackage & { payload: { text: string } }) {
  const answer = answerWith<{ comment: PackageComment }>(({ comment }) => Boolean(comment?.id))
  const { comment } = await api.create(`${pathOf(one)}/comments`, payload, answer)
  return comment
}

/** What has happened to a package: it came, or somebody wrote about it. */
export interface PackageActivityRecord extends Pick<
  PackageRecord,
  'id' | 'friendly_id' | 'created_at' | 'created_by' | 'sub_type' | 'condition'
> {
  comment: string | null
  changeType?: string
}

export const getPackagesActivity = (request: CommunityActivityRequest) =>
  getCommunityActivity<PackageActivityRecord>(
    'packages',
    request,
    (records) =>
      readableRecords(
        'packages activity',
        records,
        ({ created_by }) => Boolean(created_by),
        transformPackageActivityRecord,
      ),
    'packages',
  )

export function transformPackageActivityRecord(record: PackageActivityRecord): CommunityActivityEntry {
  const { id, friendly_id, changeType = '', comment, created_at } = record
  return {
    time: created_at,
    type: changeType,
    description: changeType === 'package-create' ? describeArrival(record) : describeComment(record),
    subject: 'Packages',
    // Two comments may have the same words.
    id: `${friendly_id}${comment}${created_at}`,
    package_id: id,
  }
}

function describeArrival({ sub_type, condition }: PackageActivityRecord) {
  const { formatString, package_activity_received, package_activity_arrived } = activityStrings
  const kind = getPackagesActivityFeedEntryText(sub_type)
  const noted = formatPackageCondition(condition)
  return noted ? formatString(package_activity_received, kind, noted) : formatString(package_activity_arrived, kind)
}

const describeComment = ({ created_by, comment }: PackageActivityRecord) =>
  activityStrings.formatString(activityStrings.package_comment_posted, created_by.display_name, comment ?? '')
