/*
 * Lets one tick feature flags, pick a value for the ticked ones and save them as overrides. The
 * choices start from the stored overrides and turn into an edit at the first change; the
 * checkboxes and select fields work on that one object. A ticked flag without a value is null and
 * blocks saving. The remote value is shown beside it for comparison.
 */
import { useOneAtATime } from '@habitra/hooks'
import { Button, Checkbox, Typography, useTheme } from '@habitra/native-ui'
import { useState } from 'react'
import type { FeatureFlags } from '../../../app/store/atoms/featureFlags'
import { BottomDrawer } from '../../../components/BottomDrawer'
import { afterModal } from '../../../components/Modal'
import { SelectField } from '../../../components/SelectField'
import { DrawerHead } from './DrawerHead'
import { DrawerScrollView } from './DrawerScrollView'
import { RuledBlock } from './RuledBlock'
import type { DrawerProps } from './types'
import {
  useDebugFeatureFlagsQuery,
  useFeatureFlags,
  useSetDebugFeatureFlagsMutation,
  type FeatureFlagOverrides,
} from './useFeatureFlags'

type FlagName = keyof FeatureFlags

/**
 * The mapped type demands an entry for each flag, so a new flag fails to compile until its values
 * are listed here. The drawer's rows follow from these keys.
 */
const options: { [Name in FlagName]: { label: string; value: FeatureFlags[Name] }[] } = {
  example_feature: [
    { label: 'false', value: false },
    { label: 'true', value: true },
  ],
}
const names = Object.keys(options) as FlagName[]

/** The flags to override; null while it is open by what. */
type Choices = { [Name in FlagName]?: FeatureFlags[Name] | null }

/**
 * One shared object, because edits are matched to what is stored by identity: a fresh {} on each
 * render would discard an edit at once.
 */
const noChoices: Choices = {}

/** Sets feature flags of this phone to values of one's own. */
export function ToggleFeatureFlagsDrawer({ visible, onClose }: DrawerProps) {
  const { spacing } = useTheme()
  const [choices, setChoices] = useChoices()
  const { remoteFlags } = useFeatureFlags()
  const { mutate: save } = useSetDebugFeatureFlagsMutation()

  const chosen = Object.values(choices)
  // Flags still at null count as ticked. With three flags, one ticked gives 'mixed' and three give
  // true; with a single flag, 'mixed' can't occur.
  const areAll = chosen.length === names.length
  const submit = useOneAtATime(visible, () => {
    onClose()
    // The check also narrows the type for save. Saving is handed to afterModal once closing has
    // been requested, rather than run straight away.
    if (isComplete(choices)) afterModal(() => save(choices))
  })

  return (
    <BottomDrawer visible={visible} onClose={onClose}>
      <DrawerScrollView gap={spacing.md}>
        <DrawerHead title="Override Feature Flags" description="Select the flags you want to override." />
        <Checkbox
          name="all-flags"
          label="Select All"
          checked={areAll || (chosen.length > 0 && 'mixed')}
          onChangeChecked={() => setChoices(areAll ? {} : Object.fromEntries(names.map((name) => [name, null])))}
        />
        {names.map((name) => (
          <RuledBlock key={name}>
            <Checkbox
              name={`flag-${name}`}
              label={name}
              checked={name in choices}
              onChangeChecked={() => setChoices(toggled(choices, name))}
            />
            <Typography variation="regular.caption.medium" color="mutedTextGrayscale">
              {'Remote: '}
              <Typography variation="regular.caption.medium" style={{ fontStyle: 'italic' }}>
                {String(remoteFlags[name])}
              </Typography>
            </Typography>
            {name in choices && (
              <SelectField
                label="Override Flag"
                options={options[name]}
                value={choices[name] ?? undefined}
                onChange={(value) => setChoices({ ...choices, [name]: value })}
              />
            )}
          </RuledBlock>
        ))}
        <Button disabled={!isComplete(choices)} onPress={submit}>
          {`Override ${chosen.length} Flags`}
        </Button>
      </DrawerScrollView>
    </BottomDrawer>
  )
}

function toggled(choices: Choices, name: FlagName): Choices {
  const { [name]: choice, ...others } = choices
  // Compares with undefined because null and false are choices as well: { example_feature: false }
  // becomes {}, and {} becomes { example_feature: null }.
  return choice === undefined ? { ...others, [name]: null } : others
}

/**
 * True for no choices, too, so the button stays enabled with 0 flags and submitting then saves an
 * empty set of overrides.
 */
const isComplete = (choices: Choices): choices is FeatureFlagOverrides => !Object.values(choices).includes(null)

/** What is stored, until it is edited; a change of what is stored ends the edit. */
function useChoices() {
  const { data: stored = noChoices } = useDebugFeatureFlagsQuery()
  const [edit, setEdit] = useState<{ of: Choices; choices: Choices }>()
  const setChoices = (choices: Choices) => setEdit({ of: stored, choices })
  // An edit counts only while the object it was based on is still the stored one. Comparing here,
  // during render, needs no effect to reset the state, and no outdated edit shows in between.
  return [edit?.of === stored ? edit.choices : stored, setChoices] as const
}
