import {
  CheckCircle,
  CloseCircleSolid,
  Offline,
  Share,
  Signal,
  WifiHigh,
  WireConnected,
  type IconComponent,
} from '@habitra/icons'
import { Chip, HStack, plainText, Skeleton, Typography, useTheme, VStack, WhileLoading } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useHubOnIOTWifi } from '../../hooks/persona'
import type { Hub } from '../../utils/hubs'
import { common } from '../../utils/strings'
import { canTroubleshootHub } from '../../utils/troubleshooting'
import { onPressConnectToNetworkButtonEvent } from './events'
import { HubAction, OfflineHubHelp, StartTroubleshooting } from './HubHelp'
import { localeStrings } from './strings'
import { useNetworkSetup } from './useNetworkSetup'

export interface DeviceCounts {
  online: number
  offline: number
}

interface ConnectionContentProps {
  hub: Hub
  /** Undefined until the devices have been read. */
  devices: DeviceCounts | undefined
}

/** The way by which the hub reaches the platform, if it does. */
export function ConnectionContent({ hub, devices }: ConnectionContentProps) {
  const { colors } = useTheme()
  const isOnIOTWifi = useHubOnIOTWifi()
  const { ethernet_label, wifi_label } = common.localeStrings
  const {
    formatString,
    virtual_hub,
    cellular_title,
    cellular_text,
    connected,
    connection_a11y_label,
    wifi_connection_a11y_label,
  } = localeStrings
  const chips = <OnlineDeviceChips devices={devices} />
  const help = canTroubleshootHub(hub) && devices && devices.offline > 0 ? <StartTroubleshooting /> : null
  if (!hub.online) return <OfflineHubContent />
  if (hub.model === 'virtual')
    return (
      <OnlineHubContent Icon={Share} title={virtual_hub}>
        {chips}
      </OnlineHubContent>
    )
  if (hub.connection === 'mobile' && !isOnIOTWifi)
    return (
      <OnlineHubContent
        Icon={Signal}
        color="warning"
        title={cellular_title}
        label={formatString(connection_a11y_label, cellular_title)}
      >
        {chips}
        <Typography variation="regular.caption.large">{cellular_text}</Typography>
        {help}
        <ConnectToNetwork />
      </OnlineHubContent>
    )
  if (hub.connection === 'ethernet')
    return (
      <OnlineHubContent
        Icon={WireConnected}
        title={ethernet_label}
        label={formatString(connection_a11y_label, ethernet_label)}
      >
        {chips}
        {help}
      </OnlineHubContent>
    )
  if (hub.connection === 'wifi' || hub.connection === 'mobile') {
    const network = hub.connection_info && hub.connection_info !== 'null' ? hub.connection_info : wifi_label
    return (
      <OnlineHubContent Icon={WifiHigh} title={network} label={formatString(wifi_connection_a11y_label, network)}>
        {chips}
        {help}
      </OnlineHubContent>
    )
  }
  // By a way that the app doesn't know.
  return (
    <HubContent Icon={CheckCircle} iconColor={colors.success} title={connected} titleColor="successText">
      {chips}
      {help}
    </HubContent>
  )
}

/** Until the hub has been read. */
export function EmptyHub() {
  const { spacing } = useTheme()
  return (
    <WhileLoading style={{ paddingHorizontal: spacing.md }}>
      <Skeleton height={24} />
    </WhileLoading>
  )
}

function OfflineHubContent() {
  const { colors } = useTheme()
  const { offline_title, offline_text } = localeStrings
  return (
    <HubContent Icon={Offline} iconColor={colors.error} title={offline_title} titleColor="errorText">
      <Typography variation="regular.caption.large">{offline_text}</Typography>
      <OfflineHubHelp />
    </HubContent>
  )
}

interface OnlineHubContentProps extends PropsWithChildren {
  Icon: IconComponent
  color?: 'success' | 'warning'
  title: string
  /** What a screen reader says in place of the title. */
  label?: string
}

function OnlineHubContent({ color = 'success', children, ...heading }: OnlineHubContentProps) {
  const { colors, colorByMode } = useTheme()
  const iconColor = color === 'success' ? colors.success : colorByMode('warning600', 'warning300')
  return (
    <HubContent {...heading} iconColor={iconColor} titleColor={`${color}Text`} subtitle={localeStrings.connected}>
      {children}
    </HubContent>
  )
}

interface HubContentProps extends Omit<OnlineHubContentProps, 'color'> {
  iconColor: string
  titleColor: 'errorText' | 'successText' | 'warningText'
  subtitle?: string
}

function HubContent({ Icon, iconColor, title, titleColor, label, subtitle, children }: HubContentProps) {
  const { spacing } = useTheme()
  return (
    <VStack spacing={spacing.md} style={{ paddingHorizontal: spacing.md }}>
      <HStack align="center" spacing={spacing.sm}>
        <Icon size={32} color={iconColor} />
        <View style={{ flexShrink: 1 }}>
          {/* The name of the resident's network. */}
          <crashReporting.Masked>
            <Typography
              {...plainText}
              // Browsers pass no label on for a plain text.
              role={label === undefined ? undefined : 'img'}
              aria-label={label}
              variation="semibold.title.six"
              color={titleColor}
            >
              {title}
            </Typography>
          </crashReporting.Masked>
          {subtitle && (
            <Typography variation="regular.caption.medium" color="textCaption">
              {subtitle}
            </Typography>
          )}
        </View>
      </HStack>
      {children}
    </VStack>
  )
}

function OnlineDeviceChips({ devices = { online: 0, offline: 0 } }: Pick<Partial<ConnectionContentProps>, 'devices'>) {
  const { colors, spacing } = useTheme()
  const count = (number: number) => `${number} ${number === 1 ? localeStrings.device : common.localeStrings.devices}`
  return (
    <HStack wrap spacing={spacing.xs} style={{ rowGap: spacing.xs }}>
      {devices.online > 0 && (
        <Chip variation="muted" color="success" iconLeft={OnlineIcon} iconLeftColor={colors.successText}>
          {`${count(devices.online)} Online`}
        </Chip>
      )}
      {devices.offline > 0 && (
        <Chip variation="muted" color="error" iconLeft={OfflineIcon} iconLeftColor={colors.errorText}>
          {`${count(devices.offline)} Offline`}
        </Chip>
      )}
    </HStack>
  )
}

/** A chip of this size would draw them smaller. */
const OnlineIcon: IconComponent = (props) => <CheckCircle {...props} size={16} />
const OfflineIcon: IconComponent = (props) => <CloseCircleSolid {...props} size={16} />

function ConnectToNetwork() {
  const { unavailableOffline } = useOfflineBannerContext()
  const open = useNetworkSetup(onPressConnectToNetworkButtonEvent)
  return <HubAction onPress={() => unavailableOffline(open)}>{localeStrings.connect_to_network}</HubAction>
}
