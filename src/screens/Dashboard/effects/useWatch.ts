import type { DeviceRecord } from '@habitra/device-kit'
import { useEffect } from 'react'
import { useUnitDevicesQuery } from '../../../hooks/devices'
import { useUserPreferences } from '../../../hooks/userPreferences'
import { useUnitId } from '../../../utils/units'
import type { UserPreferences } from '../../../utils/userPreferences'
import { WatchBridge } from '../../../utils/watch'

/** Tells the watch which locks the unit has, in the order in which the resident sees them on the dashboard. */
export function useWatch() {
  const unitId = useUnitId()
  const { data: lockIds } = useUnitDevicesQuery({ select: getLockIds })
  const { data: shownIds } = useUserPreferences({ select: getShownDeviceIds })

  useEffect(() => {
    if (!lockIds) return
    const shownLockIds = shownIds?.filter((id) => lockIds.includes(id)) ?? []
    WatchBridge.setUnit({ unitId, deviceIds: [...new Set([...shownLockIds, ...lockIds])] })
  }, [unitId, lockIds, shownIds])
}

const getLockIds = (devices: DeviceRecord[]) =>
  devices.filter(({ type }) => type === 'entry_control').map(({ id }) => id)

const getShownDeviceIds = ({ dashboard }: UserPreferences) =>
  dashboard.widgets.flatMap((widget) => (widget.type === 'device' ? (widget.data?.id ?? []) : []))
