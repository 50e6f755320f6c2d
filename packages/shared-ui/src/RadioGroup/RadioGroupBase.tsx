import { useTheme, type TextVariation } from '@habitra/tokens'
import { useId } from 'react'
import type { DimensionValue } from 'react-native'
import { ControlRow } from '../field/ControlRow'
import { FieldGroup, type FieldGroupProps } from '../field/FieldGroup'
import { Radio, useRadioKeys, type RadioPressableProps } from '../Radio'
import { Stack, type StackProps } from '../Stack'
import { LargeRadioCard, type CardText } from './LargeRadioCard'
import { SmallRadioCard } from './SmallRadioCard'

/** Only large cards show more than the label; an item with a `subLabel` is one in every group. */
export interface RadioGroupItem<Value> extends CardText {
  value: Value
  disabled?: boolean
}

export interface RadioGroupBaseProps<Value> extends FieldGroupProps {
  name?: string
  labelVariation?: TextVariation
  items: readonly RadioGroupItem<Value>[]
  /** Nothing is selected while no item has this very value. */
  value?: Value
  /** Called at every press, also on the item that is selected already. */
  onChange?: (value: Value) => void
  ariaRequired?: boolean
  ariaInvalid?: boolean
  disabled?: boolean
  /** Side by side; small cards always are. */
  inline?: boolean
  /** Small cards in a row, or large ones below each other, in place of plain radio buttons. */
  radioType?: 'horizontalCard' | 'verticalCard'
  /** Of each card. */
  radioWidth?: DimensionValue
  /** Laid over what the group tells every radio button or card. */
  radioProps?: Omit<RadioPressableProps, 'ref' | 'children'>
  stackProps?: Omit<StackProps, 'ref' | 'children'>
}

export function RadioGroupBase<Value>({
  name,
  labelVariation,
  items,
  value,
  onChange,
  ariaRequired,
  ariaInvalid,
  disabled = false,
  inline = false,
  radioType,
  radioWidth,
  radioProps,
  stackProps,
  ...group
}: RadioGroupBaseProps<Value>) {
  const { spacing } = useTheme()
  const ownId = useId()
  const id = name ?? ownId
  const start = items.findIndex((item) => item.value === value && !item.disabled)
  const { groupRef, getTabIndex } = useRadioKeys({
    start: start < 0 ? items.findIndex((item) => !item.disabled) : start,
  })

  const hasCards = Boolean(radioType) || items.some((item) => 'subLabel' in item)
  const isRow = inline || radioType === 'horizontalCard'
  const cards = { rowGap: spacing.sm, marginTop: spacing.xxs, marginBottom: spacing.xs }

  return (
    <FieldGroup
      {...group}
      id={id}
      role="radiogroup"
      aria-required={ariaRequired}
      aria-invalid={ariaInvalid}
      labelState={{ error: ariaInvalid, disabled }}
    >
      <Stack
        ref={groupRef}
        direction={isRow ? 'row' : 'column'}
        wrap={isRow}
        {...stackProps}
        style={[{ columnGap: radioType === 'horizontalCard' ? spacing.md : 32 }, hasCards && cards, stackProps?.style]}
      >
        {items.map(({ value: itemValue, disabled: isItemDisabled, ...text }, index) => {
          const choose = () => onChange?.(itemValue)
          const radio = {
            selected: itemValue === value,
            onSelected: choose,
            disabled: disabled || isItemDisabled,
            tabIndex: getTabIndex(index),
            ...radioProps,
          }
          const { label } = text
          if (radioType === 'verticalCard' || 'subLabel' in text)
            return <LargeRadioCard key={index} width={radioWidth} {...radio} {...text} />
          if (radioType)
            return (
              <SmallRadioCard key={index} width={radioWidth} label={label} labelVariation={labelVariation} {...radio} />
            )
          const labelID = `${id}-${String(itemValue)}`
          return (
            <ControlRow
              key={index}
              label={label}
              labelVariation={labelVariation}
              labelID={labelID}
              disabled={radio.disabled}
              isInvalid={ariaInvalid}
              onPress={choose}
            >
              <Radio labelID={labelID} aria-label={typeof label === 'string' ? label : undefined} {...radio} />
            </ControlRow>
          )
        })}
      </Stack>
    </FieldGroup>
  )
}
