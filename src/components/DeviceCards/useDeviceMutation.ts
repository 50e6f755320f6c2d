import type { DeviceAttributeUpdate, DeviceRecord } from '@habitra/device-kit'
import { wait } from '@habitra/utils'
import { useMutation, useQueryClient, type QueryClient, type QueryKey } from '@tanstack/react-query'
import { getDefaultStore } from 'jotai'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import { getFollowedDevice } from '../../hooks/devices'
import {
  devicesQueryKey,
  getUnansweredAttributes,
  getUnitDevicesQueryKey,
  removeDuplicateAttributesAndSortForUpdate,
  removeExtraSetpointsForUpdate,
  updateDevice,
} from '../../utils/devices'
import { isOverdue, isUnanswered } from '../../utils/http'
import { useUnitId } from '../../utils/units'

/**
 * Sends commands to a device of the unit. Resolves with the device as the platform holds it at that moment, still without
 * the change, or with null when there was nothing to change. What the device makes of it comes by the socket.
 */
export function useDeviceMutation(id: number) {
  const client = useQueryClient()
  const unitId = useUnitId()
  return useMutation({
    mutationFn: ({ attributes }: { attributes: DeviceAttributeUpdate[] }) =>
      sendCommand(client, getUnitDevicesQueryKey(unitId), id, attributes),
    // The socket may have lost its connection without having noticed: the devices are read again even while it seems connected.
    onMutate: () => lookAgain(client, () => true),
    onSettled: (_device, _error, _command, looks) => {
      // Reads that a later command has planned stay: that command may still wait for its answer.
      for (const look of [...(looks ?? []), ...(looksAfterAnswer.get(id) ?? [])]) clearTimeout(look)
      looksAfterAnswer.set(
        id,
        lookAgain(client, () => !getDefaultStore().get(socketConnectedAtom)),
      )
    },
  })
}

const looksAfterAnswer = new Map<number, ReturnType<typeof lookAgain>>()

/**
 * Reads the devices again 3 and 8 seconds later. Without the socket the next regular read may come too late: the cards would
 * call a lock slow that has answered, or locked when it has opened and only the reply got lost. The card that sent the command
 * can't do this, since it may be gone or not drawn.
 */
function lookAgain(client: QueryClient, isNeeded: () => boolean) {
  const look = () => {
    if (isNeeded()) void client.invalidateQueries({ queryKey: devicesQueryKey })
  }
  return [3000, 8000].map((delay) => setTimeout(look, delay))
}

async function sendCommand(
  client: QueryClient,
  queryKey: ReturnType<typeof getUnitDevicesQueryKey>,
  id: number,
  attributes: DeviceAttributeUpdate[],
) {
  const changes = getChanges(attributes, getFollowedDevice(id))
  if (changes.length === 0) return null

  // A read that began before the command knows nothing of it.
  const isReading = client.isFetching({ queryKey }) > 0
  await client.cancelQueries({ queryKey })
  const answer = updateDevice({ id, attributes: changes })
  // The cancelled read may have been meant for another device.
  if (isReading) void client.invalidateQueries({ queryKey })
  return answer.catch(async (error: unknown) => {
    if (isUnanswered(error) && !isOverdue(error)) await letDeviceShow(client, queryKey)
    throw error
  })
}

/** Gives the device time to show that only the reply got lost: the card then ignores the failure. */
async function letDeviceShow(client: QueryClient, queryKey: QueryKey) {
  await wait(3000)
  void client.invalidateQueries({ queryKey })
  await wait(1000)
}

/** Leaves out what a thermostat is known to have. A valve must get "close" even while it reads as closed. */
function getChanges(attributes: DeviceAttributeUpdate[], device: DeviceRecord | undefined) {
  // A valve's command names the leak, too, which nobody can set.
  const latest = removeDuplicateAttributesAndSortForUpdate(attributes.filter(({ name }) => name !== 'leak'))
  if (device?.type !== 'thermostat') return latest
  return removeExtraSetpointsForUpdate({
    attributes: latest,
    currentAttributes: device.attributes ?? [],
    asked: getUnansweredAttributes(device.id),
  })
}
