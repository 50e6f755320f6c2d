/*
 * Produces the tour's icon pictures from one template, so a picture is nothing more than a palette
 * and a list of icons. drawPicture runs once per picture when the module loads and returns a
 * component that takes no props. When rendered, that component puts a phone in the middle of a
 * Panel with the first icon on it, then sets the remaining icons on small discs at the fixed
 * places around it.
 */
import {
  Bolt,
  BulbOn,
  Building,
  Calendar,
  Clock,
  ContactCard,
  CreditCard,
  Door,
  Email,
  Flame,
  Gate,
  Gift,
  Heart,
  Home,
  Key,
  List,
  LiveChat,
  Location,
  Lock,
  Messages,
  Mic,
  MobilePhone,
  Moon,
  Notification,
  PaintRoller,
  Person,
  Phone,
  PinPad,
  Plumbing,
  Pool,
  Share,
  ShieldSecure,
  SmartDoorBell,
  SmartHome,
  Snowflake,
  Speaker,
  Sun,
  Thermostat,
  Timer,
  Unlock,
  Users,
  Visible,
  Webcam,
  WifiHigh,
  Wrench,
  type IconComponent,
} from '@habitra/icons'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Panel } from './Panel'

/**
 * The roles swap between the phone and the small discs: the main icon is soft on a strong disc,
 * the surrounding icons strong on soft ones. The panel colour returns inside the phone for its
 * bars, which therefore look like gaps in the soft screen.
 */
interface Colours {
  panel: string
  soft: string
  strong: string
}

/**
 * In the pages here, salmon belongs to the smart home page, while turquoise serves both privacy
 * and help.
 */
const salmon: Colours = { panel: '#F7C9BF', soft: '#FDEFEC', strong: '#B5391F' }
const blue: Colours = { panel: '#BFDDF8', soft: '#EEF6FE', strong: '#0B5C9E' }
const indigo: Colours = { panel: '#CCD0E9', soft: '#F1F2FA', strong: '#3E4A9B' }
const turquoise: Colours = { panel: '#BCE8EE', soft: '#EDF9FB', strong: '#1B6A74' }

/** Where the four small discs stand: their centres as shares of the panel, and how large they are. */
const places = [
  { x: 0.14, y: 0.32, size: 52 },
  { x: 0.27, y: 0.7, size: 44 },
  { x: 0.86, y: 0.3, size: 44 },
  { x: 0.74, y: 0.7, size: 52 },
] as const

/**
 * The type demands a main icon but sets no upper limit on the others. Only four places exist, so a
 * fifth surrounding icon would compile and never be drawn.
 */
type Icons = readonly [main: IconComponent, ...around: IconComponent[]]

/** A phone with what the picture is about, and around it what belongs to that. */
const drawPicture = (colours: Colours, [Main, ...around]: Icons) =>
  function Picture() {
    // Insets of 36% on both sides leave the phone 28% of the panel, about 97 of 347 at full width.
    // The negative bottom pushes its lower border out of the panel, whose hidden overflow clips
    // it, so the phone seems to continue below. Disc and icon sizes are fixed and do not shrink
    // with a narrow panel.
    return (
      <Panel color={colours.panel}>
        <View
          style={{
            position: 'absolute',
            top: '10%',
            bottom: -24,
            left: '36%',
            right: '36%',
            alignItems: 'center',
            gap: 10,
            paddingTop: 12,
            borderWidth: 2,
            borderRadius: 18,
            borderColor: colours.strong,
            backgroundColor: colours.soft,
          }}
        >
          <View style={{ width: 28, height: 4, borderRadius: 2, backgroundColor: colours.panel }} />
          <Disc size={64} color={colours.strong}>
            <Main size={34} color={colours.soft} />
          </Disc>
          {(['64%', '44%'] as const).map((width) => (
            <View key={width} style={{ width, height: 6, borderRadius: 3, backgroundColor: colours.panel }} />
          ))}
        </View>
        {places.map(({ x, y, size }, index) => {
          // With fewer than four surrounding icons this is undefined and the place stays empty.
          // Left and top put the disc's corner at the given share, and the margin of minus half
          // the size then moves its centre there: at width 347, x 0.14 is about 48.6, and a disc
          // of 52 starts 26 earlier, at about 22.6.
          const Icon = around[index]
          return (
            Icon && (
              <View
                key={index}
                style={{
                  position: 'absolute',
                  left: `${100 * x}%`,
                  top: `${100 * y}%`,
                  margin: -size / 2,
                }}
              >
                <Disc size={size} color={colours.soft}>
                  <Icon size={size / 2} color={colours.strong} />
                </Disc>
              </View>
            )
          )
        })}
      </Panel>
    )
  }

/**
 * A radius of half the size makes the square View a circle, so size must be a number and not a
 * percentage.
 */
const Disc = ({ size, color, children }: { size: number; color: string; children: ReactNode }) => (
  <View
    style={{
      alignItems: 'center',
      justifyContent: 'center',
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: color,
    }}
  >
    {children}
  </View>
)

/**
 * Icon order decides position: first the phone, then upper left, lower left, upper right and lower
 * right. Here SmartHome is on the phone, BulbOn upper left, Lock lower left, Thermostat upper
 * right and WifiHigh lower right.
 */
export const DeviceControlIllustration = drawPicture(salmon, [SmartHome, BulbOn, Lock, Thermostat, WifiHigh])
export const ScenesIllustration = drawPicture(salmon, [Moon, BulbOn, Lock, Sun, Thermostat])
export const AutomationsIllustration = drawPicture(salmon, [Bolt, Clock, Door, Snowflake, Flame])
export const ActivityIllustration = drawPicture(salmon, [List, Lock, Clock, Unlock, Notification])
export const VoiceControlIllustration = drawPicture(salmon, [Mic, Speaker, BulbOn, LiveChat, Lock])

export const CommunityAccessIllustration = drawPicture(blue, [Building, Gate, Key, Pool, PinPad])
export const HomeAccessIllustration = drawPicture(blue, [Lock, Home, Key, MobilePhone, Door])
export const GuestAccessIllustration = drawPicture(blue, [Users, PinPad, Timer, Share, Gift])
export const IntercomIllustration = drawPicture(blue, [Webcam, SmartDoorBell, Person, Phone, Unlock])

export const ServiceRequestIllustration = drawPicture(indigo, [Wrench, Plumbing, Calendar, PaintRoller, BulbOn])
export const BroadcastIllustration = drawPicture(indigo, [Messages, Notification, Building, Users, Calendar])

/**
 * The first three belong to the privacy page and the two contact pictures to the help page, so a
 * change to turquoise shows on both.
 */
export const CommitmentIllustration = drawPicture(turquoise, [Home, ShieldSecure, Heart, Lock, Key])
export const DataSecurityIllustration = drawPicture(turquoise, [ShieldSecure, Lock, Visible, Key, LiveChat])
export const PersonalInformationIllustration = drawPicture(turquoise, [ContactCard, Person, Location, WifiHigh, Users])
export const ContactHabitraIllustration = drawPicture(turquoise, [LiveChat, MobilePhone, SmartHome, Phone, Email])
export const ContactCommunityIllustration = drawPicture(turquoise, [Building, Thermostat, CreditCard, Users, Key])
