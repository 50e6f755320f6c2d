/*
 * Shows the comments of a package, passes new ones on to the platform and logs whether the package
 * had already been picked up. The list and the field themselves are left to Comments.
 */
import type { ComponentProps } from 'react'
import { Comments } from '../../components/Comments'
import { useCreatePackageCommentMutation, useListPackageCommentsQuery } from '../../hooks/packages'
import { logEvent } from '../../utils/analytics'
import type { PackageRecord } from '../../utils/packages'
import { commentOnPickedUpPackageEvent, commentOnReadyForPickUpPackageEvent } from '../../utils/packages/events'
import { useUnitId } from '../../utils/units'

interface PackageCommentsProps extends Pick<ComponentProps<typeof Comments>, 'onEnd'> {
  packageItem: PackageRecord | undefined
}

/** What the desk and the resident have written about a package, the newest first. */
export function PackageComments({ packageItem, onEnd }: PackageCommentsProps) {
  // The package may still be loading, and then packageId is undefined.
  const one = { unitId: useUnitId(), packageId: packageItem?.id }
  const comments = useListPackageCommentsQuery(one)
  const { mutateAsync: create } = useCreatePackageCommentMutation({
    onSuccess: () =>
      logEvent(packageItem?.completed_at ? commentOnPickedUpPackageEvent : commentOnReadyForPickUpPackageEvent),
  })
  // sort changes an array in place, so a copy is sorted and the query's own data keeps its order.
  const data = [...comments.data].sort((first, second) => Date.parse(second.created_at) - Date.parse(first.created_at))
  return <Comments list={{ ...comments, data }} send={(payload) => create({ ...one, payload })} onEnd={onEnd} />
}
