/*
 * Builds the list of search words for the icons. One list of names decides which icons get a row
 * and in what order, while a separate table holds the words as comma-separated text under names
 * that mostly lack the solid and bold suffixes. When the module loads, a single pass over the
 * names looks each one up: exceptions first, then the suffixes are cut and the text is split. That
 * pass reads the constants at once, so the exported list has to stand below them; placed higher,
 * it would throw on a constant that is not initialised yet.
 */
import { names } from './names'

/**
 * One row of the exported list. An icon that is listed but has no words still gets a row, with an
 * empty array, whereas an icon that is not listed, such as Cloud, has no row. Code that looks up a
 * row by name has to handle both cases, as the tests do with optional chaining. Forms that share
 * words get equal but separate arrays, because the text is split anew for each row.
 */
export interface IconTags {
  /**
   * The full name with its suffixes, exactly as it stands in the list of rows, such as
   * TackSolidBold. The shortened names used for the lookup never end up here, so this value can be
   * compared directly with the names in the categories. The comparison is case-sensitive, and a
   * row that has words but whose name is in no category makes a test fail.
   */
  name: string
  /** What somebody may search for who means this icon. */
  tags: readonly string[]
}

/**
 * The icons that get a row, in the order of the exported list, which is neither alphabetical nor
 * grouped like the categories. Each form is listed by itself: Tack, TackSolid, TackBold and
 * TackSolidBold are four rows that draw on one entry of words. Adding words for an icon is
 * therefore not enough to make it findable, since an entry that no listed name leads to is never
 * read. The other way round, a name listed here without an entry, such as ThumbsUp, gets a row
 * with no words. A name written twice would give two rows.
 */
const rows = names(`
  ThumbsUp PaperClip Link FloorPlan BasketballBold BowlingBallBold DumbBellsBold EllipticalBold FootballBold
  GolfCartBold PingPongPaddlesBold Basketball BowlingBall DumbBells Elliptical Football GolfCart PingPongPaddles
  DensityLarge DensityMedium DensitySmall Tack TackSolid Battery100 Battery75 Battery50 Battery25 Battery0
  CellSignal100 CellSignal75 CellSignal50 CellSignal25 CellSignal0 VeryUnhappyFace UnhappyFace NeutralFace HappyFace
  VeryHappyFace Star StarSolid Elevator PastActivity Ruler WrenchGear Cog QrCodeScan Mic MicMuted HardHat
  ImportContact List2 Flag FlagSolid ComputerChip ThumbsDown AwayMode LoadingSpinner2 HomeAirQuality
  HomeAirQualitySolid Warning WarningSolid Information InformationSolid Swap CaretUp CaretRight CaretLeft CaretDown
  CaretUpDown XCircle NewWorkOrder PackageCondition ExitFullScreen ChevronUnfoldLess ChevronUnfoldMore
  BluetoothConnected Bluetooth LoadingSpinner Launch SearchOrFilter FilterAdd FilterCircle Filter
  QuestionCircleBorder SearchAdd Auto Phone Fingerprint Question Share Columns Rows Grid Notification Hash Save Copy
  Help Exclamation ExclamationCircle FaceId ExclamationCircleSolid ExpandLines List Mode GlobeSimple WireGlobe X
  XSolid Signal Bolt BoltSolid Trash TrashX CourtesyOfficer CommonArea TrendUp StarOfDavid DirectionsSolid
  Directions AlignRight AlignLeft AlignCenter NewTask DollarSign NotVisible NotVisibleSolid Visible VisibleSolid
  Location Location45 LocationSolid Location45Solid Expand Building HighRiseBuilding EnterKey ClipboardFilled
  ClipboardTask Clipboard Search Crosshair Heart HeartSolid CloudSync Brush NoLocation Waves Duplicate DragAndDrop
  Upload Download SortAsc SortDesc ArrowsUpDown Motion Refresh WheelChair Slider2 CloudUpload CloudDownload Pdf
  Slider ImageFile SoundFile VideoFile CompressedFile GenericFile2 GenericFile WifiHigh WifiMedium WifiLow NoWifi
  OutletWithPlug HamburgerCircle WindowShadeOpen WindowShadeClosed DashboardEdit Pencil Pairing Hub Graph Calendar
  CalendarDisabled NoAccess ChevronDown ChevronLeft ChevronRight ChevronUp Stopped UnitRoom Connection Grid3X3 Kabob
  KabobVertical Gift Flame Messages Feedback Exit Email DeliveryTime CreditCard ArrowLeft ArrowRight ArrowUp
  ArrowDown Community Close CloseCircleSolid Clock TimerRecurring TimerDisabled Timer Clapperboard ClapperboardOpen
  Home SmartHome HomeMoney HomeInterior Users CalendarTime CheckCircle CheckCircleSolid Check LiveChat CallText
  Hamburger PersonError MagnifyingGlassCheckmark Wrench WrenchArrow HomeArrow PaintRoller GroundsLandscaping
  Housekeeping Leasing Plumbing Roof Street ComplianceRegulatory ServiceMaintenance Compliance GuestsOccupants Noise
  PolicyViolation Concrete PaperPlane MapPin FlashLightOff FlashLightOn PlusCircle PlusCircleSolid MinusCircle
  MinusCircleSolid Plus Dash Inbox Tag Flip Alphabet SerialNumber Barcode DraggableSolid Wireless OffText EscKey
  Person AddPerson ShoppingCart Plane NewFeature WaterDrop WaterDropCrossOut Online Offline Leaf Power Unlink Rocket
  PinchZoom AppWindow QuestionCircleSolid IocnCommandK Section Crop Neighborhood EcoCalendar ExclamationChat Cookie
  DensityLargeBold DensityMediumBold DensitySmallBold TackBold TackSolidBold Battery100Bold Battery75Bold
  Battery50Bold Battery25Bold Battery0Bold CellSignal100Bold CellSignal75Bold CellSignal50Bold CellSignal25Bold
  CellSignal0Bold VeryUnhappyFaceBold UnhappyFaceBold NeutralFaceBold HappyFaceBold VeryHappyFaceBold StarBold
  StarSolidBold ElevatorBold PastActivityBold RulerBold WrenchGearBold CogBold QrCodeScanBold MicBold MicMutedSolid
  HardHatSolid ImportContactBold List2Bold FlagBold FlagSolidBold ComputerChipBold ThumbsUpBold ThumbsDownBold
  AwayModeBold LoadingSpinner2Bold FloorPlanBold HomeAirQualityBold HomeAirQualitySolidBold WarningBold
  WarningSolidBold InformationBold InformationSolidBold SwapBold CaretUpBold CaretRightBold CaretLeftBold
  CaretDownBold CaretUpDownBold XCircleBold NewWorkOrderBold PackageConditionSolid ExitFullScreenBold
  ChevronUnfoldLessBold ChevronUnfoldMoreBold BluetoothConnectedBold BluetoothBold LaunchBold SearchOrFilterBold
  FilterAddBold FilterCircleBold FilterBold QuestionCircleBorderBold SearchAddBold AutoBold PhoneBold
  FingerprintBold QuestionBold ShareBold ColumnsBold RowsBold GridBold NotificationBold HashBold SaveBold CopyBold
  HelpBold ExclamationBold ExclamationCircleBold LoadingSpinnerBold FaceIdBold ExclamationCircleSolidBold
  ExpandLinesBold ListBold ModeBold GlobeSimpleBold WireGlobeBold XBold XSolidBold SignalBold BoltBold BoltSolidBold
  TrashBold TrashXBold CourtesyOfficerBold CommonAreaBold TrendUpBold StarOfDavidBold DirectionsSolidBold
  DirectionsEmptyBold AlignRightBold AlignCenterBold AlignLeftBold NewTaskBold DollarSignBold NotVisibleBold
  NotVisibleSolidBold VisibleBold VisibleSolidBold Location45Bold Location45SolidBold LocationBold LocationSolidBold
  ExpandBold BuildingBold HighRiseBuildingBold EnterKeyBold ClipboardFilledBold ClipboardTaskBold ClipboardBold
  SearchBold CrosshairBold HeartBold HeartSolidBold CloudSyncBold BrushBold NoLocationBold WavesBold DuplicateBold
  DragAndDropBold UploadBold DownloadBold SortDescBold SortAscBold ArrowsUpDownBold MotionBold RefreshBold
  WheelChairBold CloudUploadBold CloudDownloadBold SliderBold PdfBold ImageFileBold SoundFileBold VideoFileBold
  CompressedFileBold GenericFile2Bold GenericFileBold NoWifiBold WifiHighBold WifiMediumBold WifiLowBold
  OutletWithPlugBold HamburgerCircleBold WindowShadeOpenBold WindowShadeClosedBold DashboardEditBold PencilBold
  PairingBold HubBold GraphBold CalendarDisabledBold CalendarBold NoAccessBold ChevronUpBold ChevronRightBold
  ChevronLeftBold ChevronDownBold ClapperboardBold ClapperboardOpenBold TimerBold TimerDisabledBold
  TimerRecurringBold ClockBold CloseCircleBold CloseBold CommunityBold ArrowLeftBold ArrowUpBold ArrowDownBold
  ArrowRightBold CreditCardBold DeliveryTimeBold EmailBold ExitBold FeedbackBold MessagesBold StoppedBold FlameBold
  GiftBold SmartHomeBold HomeBold HomeMoneyBold KabobBold KabobVerticalBold Grid3X3Bold ConnectionBold UnitRoomBold
  UsersBold CalendarTimeBold CheckCircleBold CheckCircleSolidBold CheckSolid LiveChatBold CallTextBold HamburgerBold
  PersonErrorBold MagnifyingGlassCheckmarkBold WrenchBold WrenchArrowBold HomeArrowBold HomeInteriorBold
  PaintRollerBold GroundsLandscapingBold HousekeepingBold LeasingBold PlumbingBold RoofBold StreetBold
  ComplianceRegulatoryBold ServiceMaintenanceBold ComplianceBold GuestsOccupantsBold NoiseBold PolicyViolationBold
  ConcreteBold PaperPlaneBold MapPinBold FlashLightOnBold FlashLightOffBold PlusBold PlusCircleBold
`)

/**
 * Shared by Calendar and CalendarDisabled, so that a change here reaches both. It has to stay
 * above the table of words, which puts it into a template string while the module loads.
 * CalendarDisabled sets five words of its own before these 17 and so ends up with 22. A test cuts
 * off exactly five words and expects the rest to equal those of Calendar, so words added to the
 * front of the disabled entry, or taken from it, call for a new number there. The text must not
 * end in a comma, or the last tag would carry it along.
 */
const calendar =
  'date, day, month, year, week, schedule, event, appointment, planner, agenda, booking, reservation, time, holiday, deadline, reminder, plan'

/** Written once for an icon and its solid and bold forms. An icon that is missing here has no words. */
const words: Partial<Record<string, string>> = {
  Calendar: calendar,
  CalendarDisabled: `inoperative, nonfunctional, unavailable, inactive, unusable, ${calendar}`,
  PaperClip: 'binder clip, clip, fastener, clamp, attach, attachment, email, send, paper, file, upload, sending',
  Link: 'chain, url, web address, connection, hyperlink, join, attach, connection',
  Basketball: 'ball, sports, bball, b-ball, basket, hoops, court, event, dribble, bounce, circle, sphere',
  BowlingBall: 'bowling, alley, pins, strike, game, sport, ball, lane',
  DumbBells: 'weights, gym, lifting, strength, training, workout, fitness',
  Elliptical: 'cross trainer, cardio, gym, machine, workout, fitness',
  Football: 'ball, touchdown, sport, game, field, throw, team',
  GolfCart: 'golf, buggy, course, vehicle, drive, electric, sport',
  PingPongPaddles: 'tennis, paddle, net, game, sport, sports, racket, ball, sport, sports',
  DensityLarge: 'density, spacing, line height, rows, roomy, comfortable, large',
  DensityMedium: 'density, spacing, line height, rows, regular, medium',
  DensitySmall: 'density, spacing, line height, rows, compact, tight, small',
  Tack: 'pin, thumbtack, push pin, fix, keep, board, save',
  Battery100:
    'cell, power source, energy storage, power cell, electric, recharge, rechargeable, power pack, 100, one hundred, full, charge, charging, charged, percent',
  Battery75: 'cell, power source, power cell, electric, recharge, 75, seventy-five, charge, percent',
  Battery50: 'cell, power source, power cell, electric, recharge, 50, fifty, half, charge, percent',
  Battery25: 'cell, power source, power cell, electric, recharge, 25, twenty-five, low, percent',
  Battery0: 'cell, power source, power cell, electric, recharge, 0, zero, empty, dead, percent',
  CellSignal100: 'reception, bars, mobile, network, coverage, strength, full, 100',
  CellSignal75: 'reception, bars, mobile, network, coverage, strength, good, 75',
  CellSignal50: 'reception, bars, mobile, network, coverage, strength, half, 50',
  CellSignal25: 'reception, bars, mobile, network, coverage, strength, weak, 25',
  CellSignal0: 'reception, bars, mobile, network, coverage, none, no service, 0',
  VeryUnhappyFace: 'rating, feedback, mood, angry, terrible, awful, worst, smiley',
  UnhappyFace: 'rating, feedback, mood, sad, bad, frown, disappointed, smiley',
  NeutralFace: 'rating, feedback, mood, so-so, average, indifferent, smiley',
  HappyFace: 'rating, feedback, mood, glad, good, smile, pleased, smiley',
  VeryHappyFace: 'rating, feedback, mood, delighted, excellent, best, grin, smiley',
  Star: 'favorite, rating, review, bookmark, shape, top',
  Elevator: 'lift, floor, up, down, building, ride',
  PastActivity: 'history, log, earlier, recent, events, time, clock',
  Ruler: 'measure, length, size, scale, inches, distance',
  WrenchGear: 'tool, repair, maintenance, settings, service, fix',
  Cog: 'settings, gear, preferences, options, configuration, wheel',
  QrCodeScan: 'qr, code, scanner, camera, square, read',
  Mic: 'microphone, voice, speak, record, audio, sound, talk',
  MicMuted: 'microphone, muted, silent, off, quiet, audio, voice',
  HardHat: 'helmet, construction, safety, builder, worker, site',
  ImportContact: 'address book, add, person, people, phone book, upload',
  List2: 'items, lines, rows, menu, bullets, overview',
  Flag: 'report, mark, country, banner, goal, important',
  ThumbsDown: 'dislike, no, bad, reject, vote, disapprove, hand',
  LoadingSpinner2: 'loading, wait, progress, busy, circle, pending',
  HomeAirQuality: 'house, air, breathe, pollution, ventilation, climate',
  WarningSolid: 'alert, caution, danger, attention, triangle, careful',
  Information: 'info, details, about, help, i, note, circle',
  Swap: 'exchange, switch, trade, replace, arrows',
  CaretUp: 'arrow, triangle, pointer, open, up',
  CaretRight: 'arrow, triangle, pointer, next, right',
  CaretLeft: 'arrow, triangle, pointer, back, left',
  CaretDown: 'arrow, triangle, pointer, dropdown, down',
  CaretUpDown: 'arrow, triangle, sort, select, up, down',
  XCircle: 'close, cancel, remove, delete, cross, exit, circle',
  NewWorkOrder: 'maintenance, request, ticket, repair, task, add',
  PackageCondition: 'parcel, box, delivery, damaged, state, shipment',
  ExitFullScreen: 'smaller, shrink, minimize, window, leave',
  ChevronUnfoldLess: 'collapse, fold, close, less, arrows',
  ChevronUnfoldMore: 'expand, unfold, open, more, arrows',
  BluetoothConnected: 'wireless, paired, linked, device, connected',
  Bluetooth: 'wireless, pair, device, connect, radio',
  LoadingSpinner: 'loading, wait, progress, busy, circle, pending',
  Launch: 'open, external, new window, leave, link, arrow',
  SearchOrFilter: 'find, look, refine, narrow, magnifying glass, funnel',
  FilterAdd: 'funnel, refine, narrow, new, plus, add',
  FilterCircle: 'funnel, refine, narrow, sort, circle',
  Filter: 'funnel, refine, narrow, sort, lines',
  QuestionCircle: 'help, support, ask, faq, unknown, circle',
  QuestionCircleBorder: 'help, support, ask, faq, unknown, circle',
  SearchAdd: 'find, magnifying glass, zoom in, plus, new',
  Auto: 'automatic, mode, by itself, smart, a',
  Phone: 'call, telephone, dial, ring, contact, receiver',
  Fingerprint: 'touch id, biometric, finger, identity, sign in, security',
  Share: 'send, forward, spread, social, arrow',
  Grid: 'tiles, squares, gallery, layout, dashboard',
  Notification: 'bell, alert, reminder, ring, news, message',
  Save: 'disk, keep, store, floppy, write',
  Copy: 'duplicate, clipboard, pages, twice, paste',
  Help: 'question, support, ask, assistance, faq, lifebuoy',
  Exclamation: 'important, attention, alert, warning, mark',
  ExclamationCircle: 'error, important, attention, alert, problem, circle',
  FaceId: 'face, biometric, recognition, identity, sign in, security',
  ExpandLines: 'taller, spread, lines, height, arrows',
  List: 'items, lines, rows, bullets, overview',
  GlobeSimple: 'world, earth, internet, language, web, planet',
  WireGlobe: 'world, earth, internet, language, web, planet, online',
  X: 'close, cancel, remove, delete, cross, exit',
  Signal: 'reception, waves, radio, broadcast, strength',
  Bolt: 'lightning, power, electricity, energy, fast, flash',
  Trash: 'delete, remove, bin, garbage, waste, can',
  TrashX: 'delete, remove, bin, garbage, discard, empty',
  CourtesyOfficer: 'guard, security, police, patrol, safety, person',
  CommonArea: 'shared, lounge, amenity, community, lobby, space',
  TrendUp: 'growth, increase, rise, chart, better, profit',
  StarOfDavid: 'religion, jewish, judaism, hexagram, faith, symbol',
  Directions: 'route, way, navigation, turn, sign, map',
  AlignRight: 'text, paragraph, lines, format, right',
  AlignLeft: 'text, paragraph, lines, format, left',
  AlignCenter: 'text, paragraph, lines, format, middle, center',
  NewTask: 'to do, add, job, checklist, plus, create',
  DollarSign: 'money, price, cost, payment, rent, currency',
  NotVisible: 'hide, hidden, eye, secret, password, off',
  Visible: 'show, see, eye, view, watch, password',
  Location: 'pin, place, map, address, here, marker',
  Location45: 'arrow, compass, direction, here, navigation, gps',
  Expand: 'full screen, larger, grow, maximize, arrows',
  Building: 'property, apartment, office, house, block',
  HighRiseBuilding: 'tower, skyscraper, apartments, property, city, tall',
  EnterKey: 'return, keyboard, submit, confirm, arrow',
  ClipboardFilled: 'copied, paste, done, notes, board',
  ClipboardTask: 'checklist, to do, job, inspection, board',
  Search: 'find, look, magnifying glass, explore, query',
  Crosshair: 'target, aim, focus, center, locate, gps',
  Heart: 'love, like, favorite, health, care',
  CloudSync: 'backup, update, refresh, online, storage',
  Brush: 'paint, art, color, design, clean',
  NoLocation: 'pin, off, unknown place, no gps, hidden',
  Waves: 'water, sea, pool, flow, swim',
  Duplicate: 'copy, double, twice, clone, pages',
  DragAndDrop: 'move, hand, pull, place, reorder',
  Upload: 'send, arrow, file, add, up',
  Download: 'save, arrow, file, get, down',
  SortAsc: 'order, ascending, a to z, lowest first, arrow, up',
  SortDesc: 'order, descending, z to a, highest first, arrow, down',
  ArrowsUpDown: 'sort, order, move, swap, vertical',
  Motion: 'movement, sensor, activity, detect, walk',
  Refresh: 'reload, again, update, renew, arrows, circle',
  WheelChair: 'accessible, accessibility, disability, mobility, ramp',
  Slider2: 'adjust, range, control, level, settings',
  CloudUpload: 'backup, send, storage, online, up',
  CloudDownload: 'get, save, storage, online, down',
  Pdf: 'document, file, acrobat, paper, print',
  ImageFile: 'picture, photo, document, png, jpg',
  SoundFile: 'audio, music, recording, document, mp3',
  VideoFile: 'movie, film, clip, document, mp4',
  CompressedFile: 'zip, archive, folder, small, packed',
  GenericFile2: 'document, paper, page, attachment',
  GenericFile: 'document, paper, page, attachment',
  WifiHigh: 'wi-fi, internet, wireless, network, strong, signal',
  WifiMedium: 'wi-fi, internet, wireless, network, fair, signal',
  WifiLow: 'wi-fi, internet, wireless, network, weak, signal',
  NoWifi: 'wi-fi, internet, offline, disconnected, no signal',
  OutletWithPlug: 'power, socket, electricity, cable, appliance, energy',
  HamburgerCircle: 'menu, navigation, lines, more, circle',
  WindowShadeOpen: 'blinds, curtain, light, sun, up',
  WindowShadeClosed: 'blinds, curtain, dark, privacy, down',
  DashboardEdit: 'customize, tiles, widgets, arrange, home screen',
  Pencil: 'edit, write, change, rename, draw',
  Pairing: 'connect, join, devices, link, match',
  Hub: 'center, core, focus, node, network, heart, central point, junction, epicenter, connection, smart devices, home, router, connection, z wave',
  Graph: 'chart, statistics, data, usage, report',
  NoAccess: 'forbidden, blocked, denied, stop, not allowed',
  ChevronDown: 'arrow, chevron, pointer, indicator, arrowhead, signal, direction, directional, down',
  ChevronLeft: 'arrow, chevron, pointer, indicator, arrowhead, signal, direction, directional, left',
  ChevronRight: 'arrow, chevron, pointer, indicator, arrowhead, signal, direction, directional, right',
  ChevronUp: 'arrow, chevron, pointer, indicator, arrowhead, signal, direction, directional, up',
  Stopped: 'halt, ended, paused, hand, blocked',
  UnitRoom: 'apartment, home, door, flat, space',
  Grid3X3: 'tiles, squares, nine, layout, apps',
  Kabob: 'more, menu, dots, options, three',
  KabobVertical: 'more, menu, dots, options, three, vertical',
  Gift: 'present, reward, birthday, box, bow, surprise',
  Flame: 'fire, heat, hot, gas, burn, warm',
  Messages: 'chat, conversation, talk, texts, bubbles',
  Feedback: 'opinion, comment, review, survey, bubble',
  Exit: 'leave, log out, sign out, door, out',
  Email: 'mail, letter, envelope, message, send',
  DeliveryTime: 'truck, package, schedule, arrival, clock',
  CreditCard: 'payment, pay, bank, money, debit, rent',
  Community: 'people, neighbors, group, residents, together',
  Close: 'x, cancel, dismiss, exit, cross',
  CloseCircle: 'x, cancel, clear, dismiss, cross, circle',
  Clock: 'time, hour, watch, schedule, wait',
  TimerRecurring: 'repeat, schedule, every day, again, clock',
  TimerDisabled: 'off, no schedule, stopped, clock',
  Timer: 'countdown, stopwatch, time, duration, clock',
  Clapperboard: 'movie, scene, film, action, video',
  ClapperboardOpen: 'movie, scene, film, action, video, open',
  Home: 'house, start, residence, main, building',
  SmartHome: 'house, automation, connected, devices, wireless',
  HomeMoney: 'rent, mortgage, price, cost, house, payment',
  HomeInterior: 'rooms, inside, house, furniture, living',
  Users: 'people, group, team, residents, persons',
  CalendarTime: 'appointment, schedule, date, clock, booking',
  CheckCircle: 'done, success, ok, complete, approved, circle',
  Check: 'done, yes, ok, tick, complete, selected',
  LiveChat: 'support, talk, message, agent, help, bubble',
  CallText: 'phone, message, contact, sms, talk',
  Hamburger: 'menu, navigation, lines, more',
  PersonError: 'user, unknown, problem, invalid, account',
  MagnifyingGlassCheckmark: 'found, search, verified, inspection, result',
  Wrench: 'tool, repair, fix, maintenance, service',
  WrenchArrow: 'tool, repair, send, maintenance, request',
  HomeArrow: 'house, move in, return, enter, direction',
  PaintRoller: 'paint, wall, color, renovate, decorate',
  GroundsLandscaping: 'garden, lawn, plants, trees, outside, yard',
  Housekeeping: 'cleaning, broom, tidy, maid, laundry',
  Leasing: 'rent, contract, lease, key, agreement',
  Plumbing: 'pipe, water, faucet, leak, drain',
  Roof: 'house, top, shingles, cover, attic',
  Street: 'road, drive, traffic, asphalt, lane',
  ComplianceRegulatory: 'law, rules, regulation, audit, legal',
  ServiceMaintenance: 'repair, work order, tools, fix, technician',
  Compliance: 'rules, policy, audit, approved, legal',
  GuestsOccupants: 'visitors, people, residents, friends, household',
  Noise: 'loud, sound, disturbance, volume, complaint',
  PolicyViolation: 'rule, breach, warning, broken, complaint',
  Concrete: 'cement, pavement, sidewalk, foundation, construction',
  PaperPlane: 'send, message, submit, fly, mail',
  MapPin: 'location, place, address, marker, here',
  FlashLightOff: 'torch, light, dark, lamp, off',
  FlashLightOn: 'torch, light, bright, lamp, on',
  PlusCircle: 'add, new, create, more, circle',
  MinusCircle: 'remove, less, subtract, delete, circle',
  Plus: 'add, new, create, more, increase',
  Dash: 'minus, remove, less, line, decrease',
  Inbox: 'mail, messages, tray, received, letters',
  Tag: 'label, price, category, name, mark',
  Flip: 'mirror, turn, reverse, rotate, reflect',
  Alphabet: 'letters, abc, text, sort, language',
  SerialNumber: 'id, code, digits, device, product',
  Barcode: 'scan, product, code, lines, price',
  Draggable: 'move, handle, reorder, dots, grip',
  Wireless: 'radio, waves, signal, no cable, connection',
  OffText: 'off, switch, power, disabled, word',
  EscKey: 'escape, keyboard, leave, cancel, close',
  Person: 'user, profile, account, contact, human',
  AddPerson: 'invite, user, new, guest, contact, plus',
  ShoppingCart: 'buy, store, order, basket, purchase',
  Plane: 'travel, vacation, flight, airport, away, trip',
  NewFeature: 'sparkle, new, update, announcement, stars',
  WaterDrop: 'water, leak, humidity, liquid, rain, wet',
  WaterDropCrossOut: 'dry, no water, no leak, off, liquid',
  Online: 'connected, available, internet, active, cloud',
  Offline: 'disconnected, unavailable, no internet, inactive, cloud',
  Leaf: 'nature, eco, energy saving, green, plant',
  Power: 'on, off, switch, button, start, energy',
  Unlink: 'disconnect, break, chain, separate, detach',
  Rocket: 'launch, start, fast, space, boost',
  PinchZoom: 'fingers, gesture, larger, smaller, touch',
  AppWindow: 'application, browser, program, screen, page',
  Section: 'part, chapter, area, divide, paragraph',
  Crop: 'cut, trim, picture, edit, frame',
  Neighborhood: 'area, houses, community, street, district',
  EcoCalendar: 'energy saving, schedule, leaf, green, date',
  ExclamationChat: 'message, important, alert, urgent, bubble',
  Cookie: 'biscuit, privacy, browser, consent, snack',
}

/** These go without the words of their other forms. */
const wordless = names(`
  Auto CloudSync ImageFile MicMutedSolid PackageConditionSolid Battery100Bold Battery75Bold Battery50Bold Battery25Bold
  Battery0Bold BrushBold ComplianceBold DeliveryTimeBold StarSolidBold TimerBold TrashXBold WindowShadeClosedBold
`)

/**
 * Finds the words for one listed name by going from the exact to the general: the exceptions by
 * full name, then the name without Bold, then without Solid or Empty as well. TackSolidBold is not
 * an exception, becomes TackSolid, has no entry under that name, and gets its words from Tack. A
 * name that leads nowhere gives an empty array and not undefined, so callers can read the length
 * or filter without a check. The result is a new array on each call, and changing it would not
 * touch the table.
 */
function getWords(name: string) {
  // This has to come before the suffixes are cut, because afterwards TrashXBold could no longer be
  // told from TrashX, which does have words. The comparison is with the whole name, so an
  // exception covers one form and no other: Auto goes without words while AutoBold gets those
  // written under Auto, and StarSolidBold goes without while Star, StarSolid and StarBold keep
  // theirs. To silence every form of an icon, each would have to be listed, or its entry in the
  // table left out.
  if (wordless.includes(name)) return []
  // Bold is the outermost suffix, so it has to go first: in StarSolidBold the pattern for Solid,
  // which is tied to the end of the name, would not match while Bold still follows it. The anchor
  // also keeps the cut to the end of the name, and a name without the suffix, such as Bolt, passes
  // through unchanged. Unlike the constant of the same name in the categories, this is a single
  // icon name and not a set of lists.
  const thin = name.replace(/Bold$/, '')
  // The longer name is tried first so that an entry may belong to a solid form alone: WarningSolid
  // has its own words, and cutting Solid at once would look for Warning, which has no entry.
  // Otherwise the second lookup serves, as when DirectionsEmpty leads to Directions or
  // DraggableSolid to Draggable. The split is at a comma with a space, so 'push pin' stays one
  // tag, and two words with only a comma between them would stay joined. Repeated words are kept.
  // If neither lookup finds text, the optional call gives undefined and the empty array takes its
  // place.
  return (words[thin] ?? words[thin.replace(/(Solid|Empty)$/, '')])?.split(', ') ?? []
}

/** The words under which icons can be found, by the names of the icons. */
export const tags: readonly IconTags[] = rows.map((name) => ({ name, tags: getWords(name) }))
