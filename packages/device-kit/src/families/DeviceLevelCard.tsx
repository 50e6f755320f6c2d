import { SliderBase } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import type { ComponentProps, ComponentType } from 'react'
import { DeviceFamilyCard, type DeviceCardProps } from './DeviceFamilyCard'
import type { DeviceLevelKind } from './families'
import type { useDeviceLevelState } from './useDeviceLevelState'

type SliderProps = ComponentProps<typeof SliderBase>

export type DeviceLevelCardProps = DeviceCardProps & {
  /** Reports movements by `onValueChange` or `onSlidingLevelChange`, the value at the end by `onSlidingComplete`. */
  SliderComponent?: ComponentType<SliderProps & { onSlidingLevelChange?: (level: number) => void }>
  onSlidingStart?: SliderProps['onSlidingStart']
  onSlidingComplete?: () => void
}

type LevelState = Omit<ReturnType<typeof useDeviceLevelState>, 'onNone' | 'onAll'>

type Props = DeviceLevelCardProps & { kind: DeviceLevelKind; state: LevelState }

/** A card with a slider, where an offline device has its help. */
export function DeviceLevelCard({
  SliderComponent = SliderBase,
  onSlidingStart,
  onSlidingComplete,
  state,
  ...props
}: Props) {
  const { spacing } = useTheme()
  const { slidingLevel, normalizedLevel, onSlidingLevelChange, onSlidingEnd, onLevelChange } = state
  const slider = (
    <SliderComponent
      aria-label={state.title}
      value={slidingLevel ?? normalizedLevel}
      min={0}
      max={100}
      step={1}
      disabled={state.status === 'offline' || state.level === undefined}
      onSlidingStart={onSlidingStart}
      onValueChange={onSlidingLevelChange}
      onSlidingLevelChange={onSlidingLevelChange}
      onSlidingComplete={(level) => {
        onLevelChange(level)
        onSlidingComplete?.()
      }}
      setActive={(isActive) => !isActive && onSlidingEnd()}
      style={{ margin: spacing.md, marginBottom: spacing.xl }}
    />
  )
  return <DeviceFamilyCard {...props} state={{ ...state, details: state.details ?? slider }} />
}
