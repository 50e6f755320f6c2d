import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import type { MyAccessRoutes } from '../../components/navigation'
import { getUserAccess, useAccessGroups } from '../../hooks/ownAccess'
import type { AccessGroup } from '../../utils/accessItems'
import { common } from '../../utils/strings'

/** The group that was tapped. A guest stays the same when the tapped code has gone or the name has changed. */
export function useShownGroup() {
  const { name, itemID } = useRoute<RouteProp<MyAccessRoutes, 'Code'>>().params ?? {}
  const isMyAccess = name === common.localeStrings.my_access
  const groups = useAccessGroups()
  // Codes and passes can share ids.
  const isTapped = (group: AccessGroup) =>
    group.name === name && (isMyAccess || group.items.some(({ id }) => String(id) === String(itemID)))
  const tapped = groups.find(isTapped)

  const [guestId, setGuestId] = useState(tapped?.id)
  if (tapped?.id !== undefined && tapped.id !== guestId) setGuestId(tapped.id)
  const group = tapped ?? groups.find(({ id }) => id !== undefined && id === guestId)
  const items = isMyAccess ? getUserAccess(groups) : (group?.items ?? [])
  return { isMyAccess, title: group?.name ?? name ?? common.localeStrings.access, items }
}
