import { useMenu } from '@habitra/hooks'
import { Plus } from '@habitra/icons'
import { FloatingActionButton, useTheme } from '@habitra/native-ui'
import { Menu, MenuHeader, MenuIcon } from '../../components/Menu'
import { useFABBottomTabInset } from '../../components/TabBar'
import { useBrandingTheme } from '../../hooks/branding'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

/** The height of the button. */
export const CREATE_BUTTON = 56

interface CreateButtonProps {
  onCreateScene: () => void
  onCreateAutomation: () => void
}

/** Floats over the page and offers what can be made there. */
export function CreateButton({ onCreateScene, onCreateAutomation }: CreateButtonProps) {
  const { colors } = useTheme()
  const [branding] = useBrandingTheme()
  const bottom = useFABBottomTabInset()
  const { buttonProps, menuProps } = useMenu()
  const { create_new, scene, automation } = common.localeStrings
  return (
    <>
      <FloatingActionButton
        {...buttonProps}
        aria-label={localeStrings.add_new_scene_automation}
        icon={Plus}
        iconProps={{ color: colors.black }}
        style={{
          position: 'absolute',
          right: 16,
          bottom,
          backgroundColor: branding ? colors.secondary : colors.turquoise500,
        }}
      />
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
