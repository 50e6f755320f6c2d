import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import type { MyAccessRoutes } from '../../components/navigation'
import { useUnitAccessQuery } from '../../hooks/unitAccess'
import { getAccessGroups, type AccessGroup } from '../../utils/accessItems'
import { common } from '../../utils/strings'

/** The group that was tapped. A guest stays the same when the tapped code has gone or the name has changed. */
export function useShownGroup() {
  const { name, itemID } = useRoute<RouteProp<MyAccessRoutes, 'Code'>>().params ?? {}
  const { data } = useUnitAccessQuery()
  const isMyAccess = name === common.localeStrings.my_access
  const groups = data ? getAccessGroups(data) : []
  // Codes and passes can share ids.
  const isTapped = (group: AccessGroup) =>
    group.name === name && (isMyAccess || group.items.some(({ id }) => String(id) === String(itemID)))
  const tapped = groups.find(isTapped)

  const [guestId, setGuestId] = useState(tapped?.id)
  if (tapped?.id !== undefined && tapped.id !== guestId) setGuestId(tapped.id)
  const group = tapped ?? groups.find(({ id }) => id !== undefined && id === guestId)
  return { isMyAccess, title: group?.name ?? name ?? common.localeStrings.access, items: group?.items ?? [] }
}
