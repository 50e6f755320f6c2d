import {
  DeviceCardSubtitle,
  DeviceCardTitle,
  DeviceLockBadge,
  DeviceLockCard,
  type DeviceCardProps,
  type DeviceCardSlots,
  type DeviceRecord,
} from '@habitra/device-kit'
import { spacingGlobals } from '@habitra/tokens'
import { View } from 'react-native'
import { getLocksToPowerCycle, useUnitHealth } from '../PowerCycleBanner'
import { UnreadDot } from '../UnreadDot'
import { localeStrings } from './strings'

/** Marks a lock for which the platform suggests a power cycle. */
export function LockDeviceCard(props: DeviceCardProps) {
  const { data: health = {} } = useUnitHealth()
  const hasIssue = getLocksToPowerCycle(health).includes(props.device.id)
  return (
    <>
      {hasIssue && <UnreadDot style={{ top: 8, right: spacingGlobals.xl, zIndex: 1 }} />}
      <DeviceLockCard {...props} slots={hasIssue ? getIssueSlots(props.device) : null} />
    </>
  )
}

/** While the lock is online, the card also says whether the door is locked. */
const getIssueSlots = ({ name, online }: DeviceRecord): DeviceCardSlots =>
  online
    ? {
        title: (
          <>
            <DeviceCardTitle cardSize="small">{name}</DeviceCardTitle>
            <IssueChip>{localeStrings.issue_detected}</IssueChip>
          </>
        ),
      }
    : {
        badge: (
          <View style={{ width: 64, height: 64, alignItems: 'center', justifyContent: 'center' }}>
            <DeviceLockBadge status="unknown" size={48} fillContainer />
          </View>
        ),
        subtitle: <IssueChip>{localeStrings.offline_issue_detected}</IssueChip>,
      }

const IssueChip = ({ children }: { children: string }) => (
  <View style={{ marginTop: 4 }}>
    <DeviceCardSubtitle color="warning">{children}</DeviceCardSubtitle>
  </View>
)
