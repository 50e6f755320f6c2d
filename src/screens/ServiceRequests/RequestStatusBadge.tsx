import { StatusBadge, type StatusBadgeProps } from '@habitra/native-ui'
import { common } from '../../utils/strings'
import type { ServiceRequestRecord } from './records'
import { getRequestStatus, statuses } from './status'

interface RequestStatusBadgeProps extends Omit<StatusBadgeProps, 'children' | 'status'> {
  request: ServiceRequestRecord
}

export function RequestStatusBadge({ request, ...props }: RequestStatusBadgeProps) {
  const { color, word } = statuses[getRequestStatus(request)]
  return (
    <StatusBadge {...props} status={color}>
      {common.localeStrings[word]}
    </StatusBadge>
  )
}
