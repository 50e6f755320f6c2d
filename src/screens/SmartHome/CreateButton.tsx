import { useMenu } from '@habitra/hooks'
import { AddButton } from '../../components/AddButton'
import { Menu, MenuHeader, MenuIcon } from '../../components/Menu'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

interface CreateButtonProps {
  onCreateScene: () => void
  onCreateAutomation: () => void
}

/** Floats over the page and offers what can be made there. */
export function CreateButton({ onCreateScene, onCreateAutomation }: CreateButtonProps) {
  const { buttonProps, menuProps } = useMenu()
  const { create_new, scene, automation } = common.localeStrings
  return (
    <>
      <AddButton {...buttonProps} aria-label={localeStrings.add_new_scene_automation} />
      <Menu
        {...menuProps}
        header={<MenuHeader name={create_new} />}
        options={[
          { label: scene, StartAdornment: MenuIcon.Clapperboard, onPress: onCreateScene },
          { label: automation, StartAdornment: MenuIcon.Auto, onPress: onCreateAutomation },
        ]}
      />
    </>
  )
}
