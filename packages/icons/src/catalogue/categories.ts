/*
 * Builds the list of icon categories from theme lists in which only the thin names are written
 * out. The bold category of a theme is derived from its thin list by adding a suffix, less some
 * exceptions and plus some extras, so a name added to a thin list shows up in both styles. The
 * order of the exported list is set by hand, and the two styles of a theme need not stand side by
 * side. Names come out of split text as plain strings, so the compiler does not notice a misspelt
 * one.
 */
import { names } from './names'

/** One drawing style and theme of the icon set, with the names of its icons. */
export interface IconCategory {
  /**
   * The style and the theme joined by a slash, such as 'Thin / Media' or 'Bold / Media'; 'Brand'
   * stands alone, without a style.
   */
  name: string
  /**
   * Sorted by character code and not by number, so Battery100 comes before Battery25. The tests
   * compare each list with a sorted copy of itself.
   */
  icons: readonly string[]
}

/** The thin icons by theme, in the order of their characters. */
const thin = {
  General: names(`
    AddPerson AlignCenter AlignLeft AlignRight Alphabet AppWindow ArrowDown ArrowLeft ArrowRight ArrowUp
    ArrowsUpDown Auto AwayMode Barcode Battery0 Battery100 Battery25 Battery50 Battery75 Bluetooth
    BluetoothConnected Bolt BoltSolid Brush Building Calendar CalendarDisabled CalendarTime CallText CaretDown
    CaretLeft CaretRight CaretUp CaretUpDown CellSignal0 CellSignal100 CellSignal25 CellSignal50 CellSignal75 Check
    CheckCircle CheckCircleSolid ChevronDown ChevronLeft ChevronRight ChevronUnfoldLess ChevronUnfoldMore ChevronUp
    Clapperboard ClapperboardOpen Clipboard ClipboardFilled ClipboardTask Clock Close CloseCircleSolid CloudDownload
    CloudSync CloudUpload Cog Columns CommonArea Community Compliance ComplianceRegulatory CompressedFile
    ComputerChip Concrete Connection ControlK Cookie Copy CourtesyOfficer CreditCard Crop Crosshair Dash
    DashboardEdit DeliveryTime DensityLarge DensityMedium DensitySmall Directions DirectionsSolid DollarSign
    Download DragAndDrop DraggableSolid Duplicate EcoCalendar Elevator Email EnterKey EscKey Exclamation
    ExclamationChat ExclamationCircle ExclamationCircleSolid Exit ExitFullScreen Expand ExpandLines FaceId Feedback
    Filter FilterAdd FilterCircle Fingerprint Flag FlagSolid Flame FlashLightOff FlashLightOn Flip FloorPlan
    GenericFile GenericFile2 Gift GlobeSimple Graph Grid Grid3X3 GroundsLandscaping GuestsOccupants Hamburger
    HamburgerCircle HappyFace HardHat Hash Heart HeartSolid Help HighRiseBuilding Home HomeAirQuality
    HomeAirQualitySolid HomeArrow HomeInterior HomeMoney Housekeeping Hub ImageFile ImportContact Inbox Information
    InformationSolid Kabob KabobVertical Launch Leaf Leasing Link List List2 LiveChat LoadingSpinner LoadingSpinner2
    Location Location45 Location45Solid LocationSolid MagnifyingGlassCheckmark MapPin Messages Mic MicMuted
    MinusCircle MinusCircleSolid Mode Motion Neighborhood NeutralFace NewFeature NewTask NewWorkOrder NoAccess
    NoLocation NoWifi Noise NotVisible NotVisibleSolid Notification OffText Offline Online OutletWithPlug
    PackageCondition PaintRoller Pairing PaperClip PaperPlane PastActivity Pdf Pencil Person PersonError Phone
    PinchZoom Plane Plumbing Plus PlusCircle PlusCircleSolid PolicyViolation Power QrCodeScan Question
    QuestionCircleBorder QuestionCircleSolid Refresh Rocket Roof Rows Ruler Save Search SearchAdd SearchOrFilter
    Section SerialNumber ServiceMaintenance Share ShoppingCart Signal Slider Slider2 SmartHome SortAsc SortDesc
    SoundFile Star StarOfDavid StarSolid Stopped Street Swap Tack TackSolid Tag ThumbsDown ThumbsUp Timer
    TimerDisabled TimerRecurring Trash TrashX TrendUp UnhappyFace UnitRoom Unlink Upload Users VeryHappyFace
    VeryUnhappyFace VideoFile Visible VisibleSolid Warning WarningSolid WaterDrop WaterDropCrossOut Waves WheelChair
    WifiHigh WifiLow WifiMedium WindowShadeClosed WindowShadeOpen WireGlobe Wireless Wrench WrenchArrow WrenchGear X
    XCircle XSolid
  `),
  Weather: names(`
    Cloud CloudRainy CloudSnow CloudSunWind Cloudy HeatingCooling Humidity LightningRain LightningStorm Moon
    PartlyCloudy Snowflake Sun SunBrightness SunDown SunSet SunUp Thermometer ThermometerMinus ThermometerPlus Wind
  `),
  Media: names(`
    CounterClockwise CounterClockwiseSolid FastForward FastForwardSolid Pause PauseSolid Play PlayCircle PlaySolid
    Rewind RewindSolid SkipBack SkipForward Stop StopSolid VolumeDown VolumeHigh VolumeLow VolumeMute VolumeUp
  `),
  Furniture: names(`
    BathTub Bed BookShelf Couch Crib Desk EntertainmentCenter Picture
  `),
  Appliance: names(`
    CeilingFan CoffeeMachine Dishwasher FanAuto FanOff FanOn Microwave Refrigerator ShowerHead StandingFan Stove
    Toaster TowelWarmerOff TowelWarmerOn Tv WashingMachine
  `),
  Fitness: names(`
    Basketball BowlingBall DumbBells Elliptical Football GolfCart PingPongPaddles Pool PulldownBar Scale
    StationaryBike Stopwatch TennisRacket Treadmill Volleyball
  `),
  Security: names(`
    CameraFloodlight CameraSpotlight CameraStickUp ContactSensor FlameShield HomeArmed Mask MotionSensor
    SecurityCamera Shield ShieldAlert ShieldCog ShieldDisabled ShieldPerson ShieldSecure Siren SmartDoorBell
  `),
  'Preventative Maintenance': names(`
    Leak TempHumidity ValveClosed ValveOpen
  `),
  Electronics: names(`
    Camera CameraNoAccess DesktopComputer DiskPlayer Gamepad Intercom MobilePhone Outlet Printer Screen SoundSystem
    Speaker Tablet Thermostat Video Webcam WireConnected WireDisconnected
  `),
  Parking: names(`
    Car CommunityParking Decal Map
  `),
  Lighting: names(`
    BulbOff BulbOn CeilingLighting Chandelier DeskLamp HangingLight Lamp Light1 Light2 Sconce TableLamp1 TableLamp2
  `),
  Entry: names(`
    Door DoorOpen DoubleDoor GarageDoorClosed GarageDoorOpen Gate Key KeyBleLockDetected KeyFob Lock Lockers Parking
    PinPad SafeDoor TurnLock Unlock Window
  `),
  Rooms: names(`
    Bathroom1 Bathroom2 Bedroom Kitchen LivingRoom Nursery Office Rooms Study
  `),
}

/**
 * Follows the keys of the thin lists, so a misspelt theme fails to compile. A new theme is
 * accepted here at once, but appears in the exported list only after a toThin and a toBold call
 * are added for it there.
 */
type Theme = keyof typeof thin

/** Bold icons that thin ones have no twin for, and the other way round. */
const onlyBold: Partial<Record<Theme, string[]>> = {
  General: ['CheckSolid', 'CloseCircleBold', 'DirectionsEmptyBold', 'HardHatSolid'],
  Security: ['ShieldFireLifeSafetyBold'],
}
/**
 * toBold leaves these out before it adds the suffix. Without HardHat here, for example, the bold
 * list would gain a HardHatBold next to the HardHatSolid that onlyBold supplies. The match is on
 * the whole name, so CheckCircle still gets its twin although Check does not.
 */
const onlyThin = ['Check', 'CloseCircleSolid', 'Directions', 'HardHat', 'MicMuted', 'PackageCondition']

/**
 * Hands over the thin list itself, neither copied nor sorted, so the names must already be written
 * in character order.
 */
const toThin = (theme: Theme): IconCategory => ({ name: `Thin / ${theme}`, icons: thin[theme] })

/**
 * Derives the bold category of a theme. filter and map make new arrays, so the thin list that
 * toThin hands out stays as it is, whichever of the two runs first.
 */
const toBold = (theme: Theme): IconCategory => {
  // The exceptions are dropped while the names are still bare, since onlyThin holds them without
  // the suffix. Bolt and BoltSolid become BoltBold and BoltSolidBold, while Check is gone before
  // the suffix is added.
  const twins = thin[theme].filter((icon) => !onlyThin.includes(icon)).map((icon) => `${icon}Bold`)
  // Sorting again is needed even where no extras are added, because the suffix changes the order:
  // Home comes before HomeArrow, but HomeBold comes after HomeArrowBold. A theme without an entry
  // in onlyBold adds nothing.
  return { name: `Bold / ${theme}`, icons: [...twins, ...(onlyBold[theme] ?? [])].sort() }
}

/** Every icon of the set, drawn here or not, in one category. */
export const categories: readonly IconCategory[] = [
  toThin('General'),
  toBold('General'),
  ...(['Weather', 'Media', 'Furniture', 'Appliance', 'Fitness'] as const).map(toThin),
  toBold('Fitness'),
  toBold('Security'),
  toThin('Security'),
  toThin('Preventative Maintenance'),
  toBold('Preventative Maintenance'),
  ...(['Electronics', 'Parking', 'Lighting', 'Entry'] as const).map(toThin),
  ...(
    ['Lighting', 'Electronics', 'Appliance', 'Furniture', 'Media', 'Weather', 'Parking', 'Entry', 'Rooms'] as const
  ).map(toBold),
  toThin('Rooms'),
  { name: 'Brand', icons: ['Facebook', 'HabitraLogo', 'LinkedIn', 'XBrand'] },
]
