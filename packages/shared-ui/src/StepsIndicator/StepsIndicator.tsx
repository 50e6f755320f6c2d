/*
 * Shows progress through a flow, as circles with bars in a wide window and as bars with one label
 * in a narrow one. Both layouts draw their bars through `StepBar`, take their button props from
 * `useNavigation` and their accessibility props from `useProgressAria`. The active step belongs to
 * the caller: the buttons only call back, and a changed `activeStep` or `isComplete` then moves
 * focus and briefly blocks presses.
 */
import { moveFocusOn } from '@habitra/utils'
import { Fragment, useEffect, useEffectEvent, useRef, type RefObject } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { Button, type ButtonProps } from '../Button'
import { useOwnTexts } from '../kitTexts'
import { HStack } from '../Stack'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { Step } from './Step'
import { StepSeperator } from './StepSeperator'
import { english, spanish } from './strings'
import type { StepsIndicatorStep } from './useStepsIndicator'

export interface StepsIndicatorProps {
  steps: StepsIndicatorStep[]
  /** Counted from 0. */
  activeStep: number
  /** The last step is done, too. */
  isComplete?: boolean
  showStepNum?: boolean
  showStepLabels?: boolean
  /** The bars before the first and behind the last step. */
  showFirstSeparator?: boolean
  showLastSeparator?: boolean
  /** Brings the buttons that lead back and on. */
  includeNavigation?: boolean
  previousLabel?: string
  nextLabel?: string
  previousDisabled?: boolean
  previousLoading?: boolean
  nextDisabled?: boolean
  nextLoading?: boolean
  onPrevious?: () => unknown
  onNext?: () => unknown
  /** Stands before the active step's label where the window has no room for all of them. */
  mobileLabelPrefix?: (index: number) => string
}

/** How far a flow of several steps has come. A screen reader hears it as the progress of one thing. */
export function StepsIndicator(props: StepsIndicatorProps) {
  const { width } = useWindowDimensions()
  // Crossing this width swaps one component for another, so the layout is mounted anew and the
  // state inside it starts over.
  return width < 733 ? <CompactSteps {...props} /> : <WideSteps {...props} />
}

/**
 * The options taken out here concern this layout alone; the rest goes on to the bars and hooks.
 * With `isComplete`, the last step is marked completed even while it is still the active one.
 */
function WideSteps({
  showStepNum = true,
  showStepLabels = true,
  showLastSeparator = true,
  ...props
}: StepsIndicatorProps) {
  const { steps, activeStep, isComplete = false, includeNavigation = false } = props
  const { area, back, next } = useNavigation(props)
  return (
    <View ref={area} style={{ flexDirection: 'row', alignItems: 'center' }}>
      {includeNavigation && <Button {...back} style={{ marginRight: 40 }} />}
      <View
        {...useProgressAria(props)}
        style={{ flex: 1, flexDirection: 'row', justifyContent: 'space-evenly', marginHorizontal: -12 }}
      >
        {steps.map(({ label }, index) => (
          <Fragment key={index}>
            <StepBar {...props} index={index} />
            <Step
              number={index + 1}
              label={showStepLabels ? label : ''}
              showStepNum={showStepNum}
              active={index === activeStep}
              completed={index < activeStep || (isComplete && index === steps.length - 1)}
            />
          </Fragment>
        ))}
        {showLastSeparator ? (
          <StepSeperator complete={isComplete} inProgress={isComplete} />
        ) : (
          <EndGap includeNavigation={includeNavigation} />
        )}
      </View>
      {includeNavigation && <Button {...next} style={{ marginLeft: 16 }} />}
    </View>
  )
}

function CompactSteps({ showStepLabels = true, mobileLabelPrefix = countFromOne, ...props }: StepsIndicatorProps) {
  const { steps, activeStep, includeNavigation = false } = props
  const { area, back, next } = useNavigation(props)
  // Undefined once `activeStep` is past the last step. The label then becomes a single space,
  // which keeps the line's height so that the bars do not jump.
  const active = steps[activeStep]
  return (
    <View ref={area} style={{ gap: 24 }}>
      <View {...useProgressAria(props)} style={{ gap: 24 }}>
        {showStepLabels && (
          <Typography {...plainText} variation="bold.title.six" color="primary" style={{ textAlign: 'right' }}>
            {active ? `${mobileLabelPrefix(activeStep)} ${active.label}` : ' '}
          </Typography>
        )}
        <View style={{ flexDirection: 'row' }}>
          {steps.map((_step, index) => (
            <StepBar key={index} {...props} index={index} />
          ))}
        </View>
      </View>
      {includeNavigation && (
        <HStack flexChildren spacing={8}>
          <Button {...back} />
          <Button {...next} />
        </HStack>
      )}
    </View>
  )
}

/**
 * Turns index 1 into '2.', so that the compact label reads '2. Address' for a step of that name.
 */
const countFromOne = (index: number) => `${index + 1}.`

/** The bar that leads to a step. */
function StepBar({
  index,
  activeStep,
  showFirstSeparator = true,
  includeNavigation = false,
}: Pick<StepsIndicatorProps, 'activeStep' | 'showFirstSeparator' | 'includeNavigation'> & { index: number }) {
  // Only the first bar can be left out. The gap in its place is 64 wide, or 0 where the navigation
  // buttons already stand at the edge.
  if (index === 0 && !showFirstSeparator) return <EndGap includeNavigation={includeNavigation} />
  // With `activeStep` 1 of three steps, the bars of index 0 and 1 are filled and that of index 2
  // is not.
  return <StepSeperator complete={activeStep > index} inProgress={activeStep >= index} />
}

/** Keeps the label of an outer step from reaching over the edge. */
const EndGap = ({ includeNavigation }: { includeNavigation: boolean }) => (
  <View style={{ width: includeNavigation ? 0 : 64 }} />
)

function useNavigation({
  steps,
  activeStep,
  isComplete,
  previousLabel,
  previousDisabled,
  previousLoading,
  onPrevious,
  nextLabel,
  nextDisabled,
  nextLoading,
  onNext,
}: StepsIndicatorProps): Record<'back' | 'next', ButtonProps> & { area: RefObject<View | null> } {
  const texts = useOwnTexts(english, spanish)
  const area = useRef<View>(null)
  // `isComplete` is part of the key because finishing the last step may leave `activeStep` as it
  // is. On a change, focus is moved on within `area`, which encloses the buttons as well as the
  // steps.
  const forThisStep = usePressesForStep(`${activeStep} ${isComplete}`, () => moveFocusOn(area.current))
  // A missing handler leaves `onPress` undefined instead of wrapping nothing. The next button gets
  // the stronger variation on the last step and after completion.
  return {
    area,
    back: {
      variation: 'plain',
      children: previousLabel ?? texts.back,
      disabled: previousDisabled,
      isLoading: previousLoading,
      onPress: onPrevious && forThisStep(onPrevious),
    },
    next: {
      variation: isComplete || activeStep === steps.length - 1 ? 'default' : 'outlined',
      children: nextLabel ?? texts.next,
      disabled: nextDisabled,
      isLoading: nextLoading,
      onPress: onNext && forThisStep(onNext),
    },
  }
}

/** The second half of a double press was meant for the step that has just gone. */
function usePressesForStep(step: string, onLeave: () => void) {
  // Makes the first press pass, since any time minus -Infinity exceeds the limit. A ref will do,
  // as the value is only read when a press arrives and need not cause a render.
  const left = useRef(-Infinity)
  // An effect event sees the latest `onLeave` without making the effect depend on that function,
  // which is new on each render.
  const leave = useEffectEvent(() => {
    left.current = Date.now()
    onLeave()
  })
  // Returns `leave` as the cleanup, so it runs when the key changes or the component unmounts, not
  // on arrival at a step.
  useEffect(() => leave, [step])
  return (press: () => unknown) => () => {
    // The time is compared at the press, not at render. If the step changed at 1000 ms, a press at
    // 1200 is dropped and one at 1301 goes through.
    if (Date.now() - left.current > 300) void press()
  }
}

function useProgressAria({ steps, activeStep, isComplete }: StepsIndicatorProps) {
  const texts = useOwnTexts(english, spanish)
  const active = steps[activeStep]
  // An empty label is dropped together with its colon. Without an active step this stays
  // undefined, and the value text falls back to `allDone`.
  const position = active && [texts.step(activeStep + 1, steps.length), active.label].filter(Boolean).join(': ')
  // `accessible` merges circles, bars and labels into one element. The current value counts the
  // steps left behind: the second of three gives 1, completion gives 3, and the minimum keeps a
  // larger `activeStep` within range.
  return {
    accessible: true,
    role: 'progressbar',
    'aria-label': texts.progress,
    'aria-valuemin': 0,
    'aria-valuemax': steps.length,
    'aria-valuenow': isComplete ? steps.length : Math.min(activeStep, steps.length),
    'aria-valuetext': isComplete || !position ? texts.allDone : position,
  } as const
}
