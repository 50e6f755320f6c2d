import { ClapperboardOpen, DollarSign, Gift, Key, Messages, Shield, Wrench, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { DeskBellIcon } from './DeskBellIcon'

type ByMode = [light: ThemeColor, dark: ThemeColor]

/** A small disc that tells widgets apart. */
const createBadge = (Icon: IconComponent, disc: ByMode, icon: ByMode) =>
  function Badge() {
    const { colorByMode } = useTheme()
    const circle = { width: 24, height: 24, borderRadius: 12, backgroundColor: colorByMode(...disc) }
    return (
      <View style={[circle, { alignItems: 'center', justifyContent: 'center' }]}>
        <Icon size={16} color={colorByMode(...icon)} />
      </View>
    )
  }

export const ScenesBadge = createBadge(
  ClapperboardOpen,
  ['turquoise100', 'turquoise700'],
  ['turquoise700', 'turquoise300'],
)
export const ServiceRequestsBadge = createBadge(Wrench, ['blue100', 'blue900'], ['blue900', 'blue300'])
export const BroadcastsMessagesBadge = createBadge(
  Messages,
  ['deepPurple100', 'deepPurple900'],
  ['deepPurple900', 'deepPurple300'],
)
export const AccessCodesBadge = createBadge(Key, ['lightGreen100', 'lightGreen900'], ['lightGreen900', 'lightGreen300'])
export const PackagesBadge = createBadge(Gift, ['orange100', 'orange900'], ['orange800', 'orange300'])
export const AmenitiesBadge = createBadge(
  DeskBellIcon,
  ['redSalmon100', 'redSalmon900'],
  ['redSalmon600', 'redSalmon300'],
)
export const HomeSecurityBadge = createBadge(Shield, ['gray075', 'black'], ['success500', 'success300'])
export const RentPaymentBadge = createBadge(DollarSign, ['gray075', 'black'], ['textTitle', 'textTitle'])

/** The widgets that can be empty, then those that can't. */
export type DashboardEmptyWidgetType = 'Scenes' | 'Broadcasts' | 'Service Requests' | 'Packages' | 'Amenities'
export type DashboardWidgetBaseType = DashboardEmptyWidgetType | 'Access Codes' | 'Access Pass' | 'Hub Status'

export const widgetBadge: Record<DashboardWidgetBaseType, ComponentType | undefined> = {
  Scenes: ScenesBadge,
  Broadcasts: BroadcastsMessagesBadge,
  'Service Requests': ServiceRequestsBadge,
  Packages: PackagesBadge,
  Amenities: AmenitiesBadge,
  'Access Codes': AccessCodesBadge,
  'Access Pass': undefined,
  'Hub Status': undefined,
}
