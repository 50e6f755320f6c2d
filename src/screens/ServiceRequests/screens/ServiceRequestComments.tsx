import type { ComponentProps } from 'react'
import { Comments } from '../../../components/Comments'
import { logEvent } from '../../../utils/analytics'
import { useUnitId } from '../../../utils/units'
import { commentedEvent } from './events'
import {
  useCreateServiceRequestCommentMutation,
  useListServiceRequestCommentsQuery,
  useMarkServiceRequestRead,
} from '../queries'
import { localeStrings } from './strings'

interface ServiceRequestCommentsProps extends Pick<ComponentProps<typeof Comments>, 'onEnd'> {
  serviceRequestId: string | undefined
  markAsReadOnLoad?: boolean
  /** Nobody writes about a closed request any more. */
  isOpen: boolean
}

/** The news of a request count as read once its comments are there. */
export function ServiceRequestComments({
  serviceRequestId,
  markAsReadOnLoad = true,
  isOpen,
  onEnd,
}: ServiceRequestCommentsProps) {
  const unitId = useUnitId()
  const comments = useListServiceRequestCommentsQuery({ unitId, serviceRequestId })
  const { mutateAsync: create } = useCreateServiceRequestCommentMutation({ onSuccess: () => logEvent(commentedEvent) })
  const shown = `${isOpen} ${comments.totalRecords}`
  useMarkServiceRequestRead(unitId, serviceRequestId, {}, { enabled: markAsReadOnLoad && !comments.isLoading, shown })
  return (
    <Comments
      list={comments}
      send={isOpen ? (payload) => create({ unitId, serviceRequestId, payload }) : undefined}
      closedText={localeStrings.comment_closed}
      // Sic: in both languages.
      loadMoreText="Load More"
      onEnd={onEnd}
    />
  )
}
