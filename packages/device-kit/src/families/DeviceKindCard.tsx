import { DeviceFamilyCard } from './DeviceFamilyCard'
import { DeviceLevelCard, type DeviceLevelCardProps } from './DeviceLevelCard'
import { isDeviceLevelKind, type DeviceFamilyKind, type DeviceLevelKind } from './families'
import { useDeviceFamilyState } from './useDeviceFamilyState'
import { useDeviceLevelState } from './useDeviceLevelState'

type Props<Kind> = DeviceLevelCardProps & { kind: Kind }

/** The card of a kind that has none of its own: what its row in `deviceFamilies` says, with a slider for a level. */
export const DeviceKindCard = ({ kind, ...props }: Props<DeviceFamilyKind>) =>
  isDeviceLevelKind(kind) ? <LevelCard {...props} kind={kind} /> : <FamilyCard {...props} kind={kind} />

const FamilyCard = (props: Props<DeviceFamilyKind>) => (
  <DeviceFamilyCard
    {...props}
    state={useDeviceFamilyState(props.kind, { ...props, options: props.deviceStateOptions })}
  />
)

const LevelCard = (props: Props<DeviceLevelKind>) => (
  <DeviceLevelCard
    {...props}
    state={useDeviceLevelState(props.kind, { ...props, options: props.deviceStateOptions })}
  />
)
