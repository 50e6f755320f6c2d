import {
  Auto,
  AwayMode,
  Calendar,
  ClapperboardOpen,
  Cog,
  createDrawing,
  DashboardEdit,
  ExclamationChat,
  Hub,
  Key,
  Launch,
  MinusCircleSolid,
  Pencil,
  PlusCircleSolid,
  QuestionCircleBorder,
  ShieldCog,
  Thermostat,
  Timer,
  WireGlobe,
  Wrench,
  type IconComponent,
} from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { spacingGlobals } from '@habitra/tokens'
import { View } from 'react-native'
import { UnreadDot } from '../UnreadDot'

/** An icon in the colour of menus, whatever it is given. */
const createMenuIcon = (Icon: IconComponent, { size = 24, isUnread = false } = {}) =>
  function MenuIcon() {
    const { colors } = useTheme()
    return (
      <View style={{ minWidth: 24, alignItems: 'center', paddingVertical: spacingGlobals.xxs }}>
        {isUnread && <UnreadDot />}
        <Icon size={size} color={colors.primary} />
      </View>
    )
  }

/** A sheet of paper with an exclamation mark. */
const Report = createDrawing(
  'M64 32h128a8 8 0 0 1 8 8v176a8 8 0 0 1-8 8H64a8 8 0 0 1-8-8V40a8 8 0 0 1 8-8ZM128 80v56M128 172h.1',
)

/** The icons of menu options and sub-headers. */
export const MenuIcon = {
  Key: createMenuIcon(Key),
  Timer: createMenuIcon(Timer),
  Calendar: createMenuIcon(Calendar),
  AwayMode: createMenuIcon(AwayMode),
  Pencil: createMenuIcon(Pencil, { size: 18 }),
  Clapperboard: createMenuIcon(ClapperboardOpen),
  Auto: createMenuIcon(Auto),
  MinusCircle: createMenuIcon(MinusCircleSolid),
  PlusCircle: createMenuIcon(PlusCircleSolid, { size: 20 }),
  DashboardEdit: createMenuIcon(DashboardEdit),
  ShieldCog: createMenuIcon(ShieldCog),
  Wrench: createMenuIcon(Wrench),
  Thermostat: createMenuIcon(Thermostat),
  ThermostatUnread: createMenuIcon(Thermostat, { isUnread: true }),
  ReportIssue: createMenuIcon(Report),
  Launch: createMenuIcon(Launch),
  Hub: createMenuIcon(Hub),
  WireGlobe: createMenuIcon(WireGlobe),
  Cog: createMenuIcon(Cog),
  Troubleshoot: createMenuIcon(QuestionCircleBorder),
  ExclamationChat: createMenuIcon(ExclamationChat),
}
