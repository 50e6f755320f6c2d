import { DeviceKindCard, isDeviceLevelKind, type DeviceCardProps, type DeviceFamilyKind } from '@habitra/device-kit'
import { createContext, useContext, type ComponentProps } from 'react'
import { device } from '../../utils/strings'
import { DeviceCardSlider } from './DeviceCardSlider'

/** The card of a kind that has none of its own here. */
export const KindDeviceCard = ({ kind, ...props }: DeviceCardProps & { kind: DeviceFamilyKind }) => (
  <KindName value={isDeviceLevelKind(kind) ? device.localeStrings[kind] : ''}>
    <DeviceKindCard {...props} kind={kind} SliderComponent={CardSlider} />
  </KindName>
)

/** A device without a name is called by its kind. */
const KindName = createContext('')

type KitSliderProps = ComponentProps<NonNullable<ComponentProps<typeof DeviceKindCard>['SliderComponent']>>

function CardSlider(props: KitSliderProps) {
  const { value, disabled, onSlidingLevelChange, onSlidingComplete, setActive, 'aria-label': name } = props
  const kindName = useContext(KindName)
  return (
    <DeviceCardSlider
      aria-label={name || kindName}
      value={value}
      disabled={disabled}
      onSlidingLevelChange={onSlidingLevelChange}
      onValueChange={onSlidingComplete}
      setActive={setActive}
    />
  )
}
