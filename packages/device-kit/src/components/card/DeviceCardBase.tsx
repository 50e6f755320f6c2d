import { Kabob } from '@habitra/icons'
import { Pressable, touchReach, useKitTexts, VStack, type ButtonPressState } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import type { ComponentProps, ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { DeviceConfig, type DeviceMenu } from '../../config/DeviceConfig'
import type { DeviceCardSize } from '../../config/options'
import { DeviceCardLoading } from './DeviceCardLoading'
import { DeviceCardStatus, DeviceCardSubtext, DeviceCardTitle, type DeviceCardStatusProps } from './DeviceCardTexts'

type Props = DeviceCardStatusProps & {
  deviceMenu?: DeviceMenu['deviceMenu']
  /** Without `menuProps` the caller draws the menu. */
  deviceMenuProps?: { buttonProps: MenuButtonProps; menuProps?: DeviceMenu['deviceMenuProps']['menuProps'] }
  /** Texts get the card's own look, elements stand as they are. */
  title?: ReactNode
  subtext?: ReactNode
  subtextIcon?: ComponentProps<typeof DeviceCardSubtext>['iconRight']
  badge?: ReactNode
  details?: ReactNode
  actions?: ReactNode
  size?: DeviceCardSize
  /** Does without what `deviceMenuProps` tell the button, and counts only without them. */
  onPressMenu?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The frame of every device card. It knows nothing of devices: what the card says and does is all in its props. */
export function DeviceCardBase({
  deviceMenu,
  deviceMenuProps,
  title,
  subtext,
  subtextIcon,
  subtitle,
  subtitleColor,
  subtitleProps,
  badge,
  details,
  actions,
  size = 'small',
  onPressMenu,
  style,
  testID,
}: Props) {
  const isConfigLoaded = DeviceConfig.useIsConfigLoaded()
  const { colors, rounding, shadows, spacing } = useTheme()
  const { menu, menuOf } = useKitTexts()
  const renderMenu = DeviceConfig.useRenderMenu()
  if (!isConfigLoaded) return <DeviceCardLoading />

  const menuLabel = typeof title === 'string' ? menuOf(title) : menu
  const menuButton = deviceMenuProps?.buttonProps ?? (onPressMenu && { onPress: onPressMenu })
  const box = { ...cardBox, backgroundColor: colors.backgroundRaised, borderRadius: rounding.raisedSurface }
  return (
    <View testID={testID} style={[box, shadows.card, style]}>
      <View style={{ flexDirection: 'row', alignItems: 'flex-start', padding: spacing.md }}>
        {/* As wide as most badges, so that the texts of all cards begin in one line. */}
        <View style={{ alignItems: 'center', minWidth: 64, marginRight: 24 }}>{badge}</View>
        <VStack align="start" style={{ flex: 1 }}>
          {/* Else a long word without a break would run out of the card. */}
          <View style={{ maxWidth: '100%', marginBottom: spacing.xs }}>
            {typeof title === 'string' ? <DeviceCardTitle cardSize={size}>{title}</DeviceCardTitle> : title}
            {typeof subtext === 'string' ? (
              <DeviceCardSubtext cardSize={size} text={subtext} iconRight={subtextIcon} />
            ) : (
              subtext
            )}
          </View>
          {/* Below the menu's button there is room for a long word in large letters. */}
          <View style={{ alignSelf: 'stretch', alignItems: 'flex-start', marginRight: menuButton ? -28 : 0 }}>
            <DeviceCardStatus subtitle={subtitle} subtitleColor={subtitleColor} subtitleProps={subtitleProps} />
          </View>
        </VStack>
        {deviceMenu && deviceMenuProps?.menuProps && renderMenu?.({ ...deviceMenu, ...deviceMenuProps.menuProps })}
        {menuButton && <MenuButton aria-label={menuLabel} {...menuButton} />}
      </View>
      {details}
      {actions}
    </View>
  )
}

const cardBox = { maxWidth: 432, overflow: 'hidden', position: 'relative' } as const

type MenuButtonProps = Partial<DeviceMenu['deviceMenuProps']['buttonProps']>

function MenuButton(props: MenuButtonProps) {
  const { colors, spacing } = useTheme()
  return (
    <Pressable role="button" {...props} hitSlop={spacing.xs} style={touchReach(8)} testID="DeviceCardBaseMenuButton">
      {({ pressed, hovered }: ButtonPressState) => (
        <View
          style={{
            padding: 4,
            borderRadius: 28,
            backgroundColor: pressed || hovered ? colors.skeletonPrimary : undefined,
          }}
        >
          <Kabob size={20} color={colors.iconTier4} />
        </View>
      )}
    </Pressable>
  )
}
