import { useUnitDevicesQuery } from '../../hooks/devices'
import { useHubQuery } from '../../hooks/hubs'
import { useHasIntercomSupportChat, useHasSupportNudgesEnabled } from '../../hooks/persona'
import { canTroubleshootDevice, canTroubleshootHub } from '../../utils/troubleshooting'
import { useUnitInfo } from '../../utils/units'

/** Whether the app has tests for one of the unit's devices, and remedies for its hub. */
export function useCanTroubleshoot() {
  const { data: hasTests = false } = useUnitDevicesQuery({ select: (devices) => devices.some(canTroubleshootDevice) })
  const { data: unit } = useUnitInfo()
  const { data: hub } = useHubQuery(unit?.hubId)
  return hasTests && canTroubleshootHub(hub)
}

/** Where those go who want to talk to somebody: what may help sooner comes first, if the community likes. */
export function useSupportContactNavigation() {
  const canTroubleshoot = useCanTroubleshoot()
  const hasSupportChat = useHasIntercomSupportChat()
  const hasNudges = useHasSupportNudgesEnabled()
  const contactUs: 'SupportContactUsNudge' | 'ContactUs' =
    hasNudges && (canTroubleshoot || hasSupportChat) ? 'SupportContactUsNudge' : 'ContactUs'
  return { contactUs }
}
