import { DeviceDimmerCard, DeviceShadesCard, type DeviceCardProps } from '@habitra/device-kit'
import type { ComponentProps } from 'react'
import { DeviceCardSlider } from './DeviceCardSlider'
import { localeStrings } from './strings'

export const DimmerDeviceCard = (props: DeviceCardProps) => (
  <DeviceDimmerCard {...props} SliderComponent={DimmerSlider} />
)

export const ShadesDeviceCard = (props: DeviceCardProps) => (
  <DeviceShadesCard {...props} SliderComponent={ShadesSlider} />
)

type KitSliderProps = ComponentProps<NonNullable<ComponentProps<typeof DeviceDimmerCard>['SliderComponent']>>

const DimmerSlider = (props: KitSliderProps) => <CardSlider {...props} fallbackName={localeStrings.dimmer} />
const ShadesSlider = (props: KitSliderProps) => <CardSlider {...props} fallbackName={localeStrings.shades} />

/** A device without a name is called by its kind. */
const CardSlider = ({
  fallbackName,
  value,
  disabled,
  onSlidingLevelChange,
  onSlidingComplete,
  setActive,
  'aria-label': name,
}: KitSliderProps & { fallbackName: string }) => (
  <DeviceCardSlider
    aria-label={name || fallbackName}
    value={value}
    disabled={disabled}
    onSlidingLevelChange={onSlidingLevelChange}
    onValueChange={onSlidingComplete}
    setActive={setActive}
  />
)
