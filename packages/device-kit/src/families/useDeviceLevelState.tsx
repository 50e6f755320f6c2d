import { Close } from '@habitra/icons'
import { useState, type ComponentProps } from 'react'
import type { DeviceActionItem } from '../components/card/DeviceCardActions'
import { getDeviceSubtitle, getDeviceText } from '../config/labels'
import type { DeviceState } from '../hooks/deviceReducer'
import { deviceDesiredAttributesMergeToAttributes, getDeviceAttribute } from '../utils/attributes'
import { DeviceLevelDetails } from './DeviceLevelDetails'
import { getLevelEnds, type DeviceLevelKind } from './families'
import { getLevelText } from './levelText'
import { useDeviceFamilyState, type DeviceFamilyArguments } from './useDeviceFamilyState'

export type DeviceLevelArguments = DeviceFamilyArguments & {
  /** A detail view gets a slider and two buttons along, as `detailActions`. */
  variation?: 'card' | 'detail'
  actionButtonProps?: ComponentProps<typeof DeviceLevelDetails>['buttonProps']
}

/** A device with a level from 0 to 100. */
export function useDeviceLevelState(
  kind: DeviceLevelKind,
  { variation = 'card', actionButtonProps, ...props }: DeviceLevelArguments,
) {
  const family = useDeviceFamilyState(kind, props)
  const { labels, status, desiredStatus, dispatch } = family
  const { currentAttributes, desiredAttributes } = family.state
  const [showsPresets, setShowsPresets] = useState(false)
  const [slide, setSlide] = useState<Slide>()

  const level = readLevel(currentAttributes)
  const normalizedLevel = readLevel(
    deviceDesiredAttributesMergeToAttributes({ currentAttributes, desiredAttributes: desiredAttributes ?? [] }),
  )
  // Where a finger has the slider counts until it lets go, or until there is news of the device or of a command.
  const isCurrent = slide?.currentAttributes === currentAttributes && slide?.desiredAttributes === desiredAttributes
  const slidingLevel = isCurrent ? slide?.level : undefined
  // A command that ends without a change would bring it back.
  if (slide && !isCurrent) setSlide(undefined)
  const disabled = family.disabled || level === undefined

  const setLevel = (value: number, type?: string) => {
    setSlide(undefined)
    if (level === undefined) return
    const payload = { attributeName: 'level', value: String(value), type }
    dispatch({ type: 'updateDesiredAttributeValue', payload })
  }
  const { none, all } = getLevelEnds(kind)
  const onNone = () => setLevel(0, none.action)
  const onAll = () => setLevel(100, all.action)
  const onLevelChange = (value: number) => setLevel(value)
  const onSlidingLevelChange = (value: number) => setSlide({ level: value, currentAttributes, desiredAttributes })
  /** The finger has gone, whether or not it has chosen a level. */
  const onSlidingEnd = () => setSlide(undefined)

  const textOf = (action: string) => getDeviceText(labels.action, action)
  const ends = [
    { label: textOf(none.action), onPress: onNone, disabled },
    { label: textOf(all.action), onPress: onAll, disabled },
  ]
  const root = [...ends, { label: textOf('presets'), onPress: () => setShowsPresets(true), disabled }]
  const presets: DeviceActionItem[] = [5, 15, 25, 50, 75].map((preset) => ({
    label: `${preset}%`,
    onPress: () => onLevelChange(preset),
    active: normalizedLevel === preset && (desiredStatus ?? status) !== 'loading',
    disabled,
  }))
  presets.push({ icon: Close, accessibilityLabel: textOf('close'), onPress: () => setShowsPresets(false) })

  const text = getLevelText(kind, { status, desiredStatus, level, normalizedLevel, slidingLevel })
  return {
    ...family,
    subtitle: getDeviceSubtitle(labels, getDeviceText(labels.status, ...text)),
    // The family's own actions are the help for an offline device; open presets stay in its place.
    actions: showsPresets ? presets : family.actions.length ? family.actions : root,
    detailActions:
      variation === 'card' ? undefined : (
        <DeviceLevelDetails
          aria-label={labels.status.title ?? family.title}
          value={slidingLevel ?? normalizedLevel}
          disabled={level === undefined}
          onValueChange={onSlidingLevelChange}
          onSlidingComplete={onLevelChange}
          actions={ends}
          buttonProps={actionButtonProps}
        />
      ),
    disabled,
    level,
    normalizedLevel,
    slidingLevel,
    onNone,
    onAll,
    onLevelChange,
    onSlidingLevelChange,
    onSlidingEnd,
  }
}

type Slide = Pick<DeviceState, 'currentAttributes' | 'desiredAttributes'> & { level: number }

function readLevel(attributes: DeviceState['currentAttributes']) {
  const level = getDeviceAttribute('level', attributes, Number)
  return Number.isNaN(level) ? undefined : level
}
