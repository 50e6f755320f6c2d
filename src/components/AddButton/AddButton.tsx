import { Plus } from '@habitra/icons'
import { FloatingActionButton, useTheme } from '@habitra/native-ui'
import { useIsFocused } from '@react-navigation/native'
import type { ComponentProps } from 'react'
import { useBrandingTheme } from '../../hooks/branding'
import { useFootHeight } from '../../hooks/useBannerInsets'
import { useFABBottomTabInset } from '../TabBar'

/** The height of the button. */
export const ADD_BUTTON = 56

type AddButtonProps = Omit<ComponentProps<typeof FloatingActionButton>, 'icon' | 'iconProps' | 'style'>

/** Floats over a page, above the tabs, and makes something new there. No banner covers it. */
export function AddButton(props: AddButtonProps) {
  const { colors } = useTheme()
  const [branding] = useBrandingTheme()
  const bottom = useFABBottomTabInset()
  useFootHeight(useIsFocused() ? bottom + ADD_BUTTON : 0)
  return (
    <FloatingActionButton
      {...props}
      icon={Plus}
      iconProps={{ color: colors.black }}
      style={{
        position: 'absolute',
        right: 16,
        bottom,
        backgroundColor: branding ? colors.secondary : colors.turquoise500,
      }}
    />
  )
}
