import { useQuery } from '@tanstack/react-query'
import { api, apiPath } from '../../utils/http'
import { listOf, readableRecords } from '../../utils/readableRecords'
import { useUnitId } from '../../utils/units'

/** The result of the platform's checks of the unit's devices. */
export interface UnitHealth {
  devices?: DeviceHealth[]
}

interface DeviceHealth {
  /** May come as text. */
  device_id: number | string
  /** "entry_control" is a lock. */
  device_type: string
  /** What would help, such as "power_cycle". */
  suggested_workflows: string[]
}

async function getUnitHealth(unitId: number | undefined) {
  return api.get<UnitHealth>(apiPath`/v2/units/${unitId}/health`)
}

export const unitHealthApi = { getUnitHealth }

export function useUnitHealth() {
  const unitId = useUnitId()
  return useQuery({
    queryKey: ['unitHealth', unitId],
    queryFn: async () => withReadableDevices(await unitHealthApi.getUnitHealth(unitId)),
    enabled: Boolean(unitId),
  })
}

const withReadableDevices = (health: UnitHealth): UnitHealth => ({
  ...health,
  devices: readableRecords('health', health.devices ?? [], ({ device_id }) => Number(device_id) > 0, withWorkflows),
})

const withWorkflows = (device: DeviceHealth): DeviceHealth => ({
  ...device,
  suggested_workflows: listOf(device.suggested_workflows),
})

/** The ids of the locks that need a power cycle. */
export const getLocksToPowerCycle = ({ devices = [] }: UnitHealth) =>
  devices
    .filter(
      ({ device_type, suggested_workflows }) =>
        device_type === 'entry_control' && suggested_workflows.includes('power_cycle'),
    )
    .map(({ device_id }) => Number(device_id))
