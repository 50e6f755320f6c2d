import { DeviceContactSensorBadge, DeviceMotionSensorBadge, type DeviceRecord } from '@habitra/device-kit'
import { ChevronRight, Close } from '@habitra/icons'
import {
  Button,
  drawEach,
  ListItemSwitch,
  ListItemTouchableContainer,
  ListItemValue,
  plainText,
  pressBySpace,
  Skeleton,
  Typography,
  useTheme,
  WhileLoading,
} from '@habitra/native-ui'
import { outOfReach } from '@habitra/utils'
import { useNavigation } from '@react-navigation/native'
import { useState, type PropsWithChildren } from 'react'
import { ScrollView, View } from 'react-native'
import { LeavingAppDialog } from '../../../components/Dialogs'
import { useHeaderLeftButton } from '../../../components/HeaderOptions'
import { useSafeContent } from '../../../components/SafeSpace'
import { useUnitDevicesQuery } from '../../../hooks/devices'
import { usePropertyQuery } from '../../../hooks/property'
import { useUnitQuery } from '../../../hooks/units'
import { logEvent } from '../../../utils/analytics'
import { returnTo } from '../../../utils/returnTo'
import { a11y, common } from '../../../utils/strings'
import { getSecurityToggledEvent } from '../events'
import { useIsSecurityChanging, useSecurityCommand, useSecuritySystem, useSecuritySystemEnabled } from '../queries'
import { deviceStatusGetters, deviceStatusToHumanReadableStatus } from './sensorStatus'
import { localeStrings } from './strings'

/** Switches home security on or off, and shows the sensors that it goes by. */
export function SecuritySettings() {
  const { colors, spacing } = useTheme()
  const { dispatch } = useNavigation()
  useHeaderLeftButton({
    icon: Close,
    'aria-label': a11y.localeStrings.go_back_a11y_label,
    hitSlop: 32,
    onPress: () => dispatch(returnTo('TabNavigator', { screen: 'HomeNavigator' })),
  })
  return (
    <ScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({
        gap: spacing.md,
        paddingVertical: spacing.md,
        paddingBottom: spacing.xxl,
      })}
    >
      <Typography style={{ paddingHorizontal: spacing.md }}>{localeStrings.explanation_text}</Typography>
      <EnableSwitch />
      <Section title={localeStrings.security_devices}>
        <SecurityDevices />
      </Section>
      <DeviceStore />
    </ScrollView>
  )
}

function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  const { spacing } = useTheme()
  return (
    <View style={{ gap: spacing.xs, paddingHorizontal: spacing.md }}>
      <Typography aria-level={2} variation="semibold.title.five">
        {title}
      </Typography>
      {children}
    </View>
  )
}

/** The row is the switch: the picture of one at its end takes no press of its own. */
function EnableSwitch() {
  const { data: system } = useSecuritySystem()
  const send = useSecurityCommand()
  const isChanging = useIsSecurityChanging()
  const isEnabledForUnit = useSecuritySystemEnabled()
  // Until the system itself has been read, the unit tells.
  const enabled = system === undefined ? isEnabledForUnit : (system?.enabled ?? false)
  const toggle = () => {
    if (isChanging) return
    logEvent(getSecurityToggledEvent(!enabled))
    void send({ enabled: !enabled }, common.localeStrings.security_settings_save_error)
  }
  return (
    <ListItemTouchableContainer
      role="switch"
      aria-label={localeStrings.enable_system}
      aria-checked={enabled}
      aria-busy={isChanging}
      onPress={toggle}
      {...pressBySpace(toggle)}
      rightDetail={
        <View {...outOfReach} aria-hidden style={{ pointerEvents: 'none' }}>
          <ListItemSwitch value={enabled} focusable={false} disabled={isChanging} />
        </View>
      }
    >
      <ListItemValue>{localeStrings.enable_system}</ListItemValue>
    </ListItemTouchableContainer>
  )
}

function SecurityDevices() {
  const { data: devices, isError, refetch } = useUnitDevicesQuery({ select: getSecurityDevices })
  if (devices?.length === 0) return <SecurityDevicesEmpty />
  if (devices) return drawEach(devices, (device) => <SecurityDeviceItem key={device.id} item={device} />)
  if (isError)
    return (
      <>
        <Typography role="alert">{common.localeStrings.error_occurred}</Typography>
        <Button variation="outlined" onPress={() => refetch()}>
          {common.localeStrings.try_again}
        </Button>
      </>
    )
  return (
    <WhileLoading>
      <Skeleton height={72} />
    </WhileLoading>
  )
}

const getSecurityDevices = (devices: DeviceRecord[]) =>
  devices.filter(({ attributes }) => securityDeviceToType(attributes))

const types: Partial<Record<string, 'contact' | 'motion'>> = { contact_broken: 'contact', motion_binary: 'motion' }

/** By the first attribute that tells. */
export const securityDeviceToType = (attributes: DeviceRecord['attributes']) =>
  attributes?.map(({ name }) => types[name]).find(Boolean)

const SecurityDevicesEmpty = () => <Typography>{localeStrings.no_security_devices}</Typography>

function SecurityDeviceItem({ item: { name, attributes, online } }: { item: DeviceRecord }) {
  const { colorByMode, rounding, spacing } = useTheme()
  const type = securityDeviceToType(attributes) ?? 'contact'
  const status = deviceStatusGetters[type]({ attributes, isOnline: online, temperatureScale: 'fahrenheit' })
  const Badge = type === 'motion' ? DeviceMotionSensorBadge : DeviceContactSensorBadge
  const isWarning = status === 'noContact' || status === 'motion'
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: spacing.md,
        padding: spacing.sm,
        borderRadius: rounding.lg,
        backgroundColor: colorByMode('gray085', 'gray800'),
      }}
    >
      <View aria-hidden>
        <Badge status={status} size={48} fillContainer />
      </View>
      <View style={{ flex: 1 }}>
        <Typography {...plainText} variation="semibold.title.six" numberOfLines={2}>
          {name}
        </Typography>
        <Typography variation="regular.body.small" color={isWarning ? 'warningText' : 'textTitle'}>
          {deviceStatusToHumanReadableStatus[status]}
        </Typography>
      </View>
    </View>
  )
}

/** Only where the community has a shop for sensors. */
function DeviceStore() {
  const { colors } = useTheme()
  const { data: unit } = useUnitQuery()
  const { data: property } = usePropertyQuery(unit?.data.group_id)
  const [isLeaving, setIsLeaving] = useState(false)
  const store = property?.store_url
  if (!store) return null
  return (
    <Section title={localeStrings.add_security_devices}>
      <ListItemTouchableContainer
        onPress={() => setIsLeaving(true)}
        style={{ paddingLeft: 0, paddingRight: 0 }}
        rightDetail={<ChevronRight size={20} color={colors.primary} />}
      >
        <Typography color="primary" style={{ textDecorationLine: 'underline' }}>
          {common.localeStrings.device_store}
        </Typography>
      </ListItemTouchableContainer>
      <LeavingAppDialog linkTo={store} shouldShow={isLeaving} setShouldShow={setIsLeaving} />
    </Section>
  )
}
