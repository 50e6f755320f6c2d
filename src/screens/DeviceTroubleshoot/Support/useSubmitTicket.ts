import { getPhoneSystem } from '@habitra/utils'
import { deviceInfo } from '../../../bridges/deviceInfo'
import { useUnitDevicesQuery } from '../../../hooks/devices'
import { useProfileQuery } from '../../../hooks/profile'
import { useToldMutation } from '../../../hooks/useToldMutation'
import { logEvent } from '../../../utils/analytics'
import { isUnanswered, reasonsOf, statusOf } from '../../../utils/http'
import { settings } from '../../../utils/settings'
import { createSharedSending } from '../../../utils/sharedSending'
import { ticketCreatedEvent } from '../events'
import { useTroubleshooting } from '../Troubleshoot'
import { supportApi, type SupportTicket } from './api'
import { localeStrings } from './strings'
import { formatTicketNote, getKindName } from './ticketNote'
import { disableTicketSubmit } from './ticketSubmitDisabledAtom'
import type { SupportTicketContact, TicketReply } from './types'

/** The subject of the messages about a ticket that failed, for the steps that follow. */
export const TICKET_ERRORS = 'support-ticket'

interface TicketOfDevice {
  unitId: number | undefined
  deviceId: number
  ticket: SupportTicket
  note: string
}

/** By device. */
const sendOnce = createSharedSending<number, TicketReply>()

/** Makes the ticket and adds its note. When only the note fails, the next try sends only that. */
function useSupportTicketMutation() {
  const { unfinishedTicket, setUnfinishedTicket } = useTroubleshooting()
  const send = async ({ unitId, deviceId, ticket, note }: TicketOfDevice) => {
    const isMade = unfinishedTicket?.deviceId === deviceId
    const reply = isMade
      ? unfinishedTicket.reply
      : await supportApi.createSupportTicket(unitId, ticket).catch(throwWhetherLost)
    const id = reply.ticket?.id
    // Without an id there is nothing to add a note to, but support has the ticket.
    if (id === undefined) return reply
    setUnfinishedTicket({ deviceId, reply })
    await supportApi.updateSupportTicket(unitId, id, note)
    setUnfinishedTicket(undefined)
    return reply
  }
  return useToldMutation({
    subject: TICKET_ERRORS,
    mutationFn: (ticket: TicketOfDevice) => sendOnce(ticket.deviceId, () => send(ticket)),
    failed: (error) =>
      error instanceof LostTicketError
        ? { text: localeStrings.ticket_may_have_arrived, dismissBelow: true }
        : (reasonsOf(error)[0] ?? localeStrings.error_creating_support_ticket),
    onError: (error) => {
      if (statusOf(error) === 429) disableTicketSubmit()
    },
  })
}

/** Support may have the ticket: nobody can ask the platform for the resident's tickets. */
class LostTicketError extends Error {}

function throwWhetherLost(error: unknown): never {
  throw isUnanswered(error) ? new LostTicketError() : error
}

/** Returns a function that hands a device over to support, with all that was tried. Rejects once the resident was told. */
export function useSubmitTicket() {
  const { data: profile } = useProfileQuery()
  const { data: devices = [] } = useUnitDevicesQuery()
  const { manualTest, manualReboot, remoteReboot, boxSync } = useTroubleshooting()
  const { mutateAsync, isPending, isSuccess } = useSupportTicketMutation()

  const createTicketAutomatically = async ({ unitId, deviceId }: Pick<TicketOfDevice, 'unitId' | 'deviceId'>) => {
    const contact: SupportTicketContact = {
      preferredContactMethod: 'email',
      email: profile?.email ?? '',
      phone: profile?.mobile_phone ?? '',
    }
    const device = devices.find(({ id }) => id === deviceId)
    const phone = { os: getPhoneSystem(), osVersion: deviceInfo.systemVersion, model: deviceInfo.modelName }
    const note = formatTicketNote({
      ...phone,
      manualTest,
      manualReboot,
      remoteReboot,
      boxSync,
      appVersion: settings.appVersion,
      preferredContactMethod: contact.email,
      offlineDevices: devices.filter(({ online }) => online === false),
      troubleshootDevice: device,
    })
    const ticket: SupportTicket = {
      description_type: 'text',
      description: device ? `Requesting Assistance with ${getKindName(device)}` : 'Requesting Assistance',
      device_id: deviceId,
      preferred_contact_method: 'email',
      phone_os: phone.os,
      phone_os_version: phone.osVersion,
      tags: 'tovrin_troubleshooting',
    }
    const apiTicket = await mutateAsync({ unitId, deviceId, ticket, note })
    logEvent(ticketCreatedEvent)
    return { ticket: contact, apiTicket }
  }
  return { createTicketAutomatically, isPending, isSuccess }
}
