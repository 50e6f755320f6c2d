import { Wrench, type IconComponent } from '@habitra/icons'
import type { ServiceRequestRecord } from '../records'
import * as appliances from './categoryIcons/appliances'
import * as commonArea from './categoryIcons/commonArea'
import * as conduct from './categoryIcons/conduct'
import * as door from './categoryIcons/door'
import * as electrical from './categoryIcons/electrical'
import * as exterior from './categoryIcons/exterior'
import * as fireLifeSafety from './categoryIcons/fireLifeSafety'
import * as flooring from './categoryIcons/flooring'
import * as groundsLandscaping from './categoryIcons/groundsLandscaping'
import * as heatingCooling from './categoryIcons/heatingCooling'
import * as housekeeping from './categoryIcons/housekeeping'
import * as interior from './categoryIcons/interior'
import * as others from './categoryIcons/others'
import * as parking from './categoryIcons/parking'
import * as pet from './categoryIcons/pet'
import * as plumbing from './categoryIcons/plumbing'
import * as roof from './categoryIcons/roof'
import * as street from './categoryIcons/street'
import * as windows from './categoryIcons/windows'

/** By the keys of the platform. */
export const categoryIcons = new Map<string, IconComponent>(
  Object.entries({
    appliances: appliances.AppliancesIcon,
    'appliances-dishwasher': appliances.DishwasherIcon,
    'appliances-disposal': appliances.DisposalIcon,
    'appliances-dryer': appliances.DryerIcon,
    'appliances-freezer': appliances.FreezerIcon,
    'appliances-microwave': appliances.MicrowaveIcon,
    'appliances-oven': appliances.OvenIcon,
    'appliances-refrigerator': appliances.RefrigeratorIcon,
    'appliances-stove': appliances.StoveIcon,
    'appliances-washer': appliances.WasherIcon,

    'common-area': commonArea.CommonAreaIcon,
    'common-area-basketball-court': commonArea.BasketballCourtIcon,
    'common-area-billiard-room': commonArea.BilliardRoomIcon,
    'common-area-business-center': commonArea.BusinessCenterIcon,
    'common-area-coffee-bar': commonArea.CoffeeBarIcon,
    'common-area-dog-park': commonArea.DogParkIcon,
    'common-area-entertainment-kitchen': commonArea.EntertainmentKitchenIcon,
    'common-area-fitness-room': commonArea.FitnessRoomIcon,
    'common-area-game-room': commonArea.GameRoomIcon,
    'common-area-grill-station': commonArea.GrillStationIcon,
    'common-area-mailbox': commonArea.MailboxIcon,
    'common-area-media-room': commonArea.MediaRoomIcon,
    'common-area-playground': commonArea.PlaygroundIcon,
    'common-area-pool': commonArea.PoolIcon,
    'common-area-putting-green': commonArea.PuttingGreenIcon,
    'common-area-spa': commonArea.SpaIcon,
    'common-area-tanning-room': commonArea.TanningRoomIcon,
    'common-area-tennis-court': commonArea.TennisCourtIcon,
    'common-area-trash-chute': commonArea.TrashChuteIcon,
    'common-area-volleyball-court': commonArea.VolleyballCourtIcon,

    door: door.DoorIcon,
    'door-deadbolt': door.DeadboltIcon,
    'door-frame': door.DoorFrameIcon,
    'door-garage-door': door.GarageDoorIcon,
    'door-hinge': door.HingeIcon,
    'door-jamb': door.JambIcon,
    'door-key': door.KeyIcon,
    'door-knob': door.KnobIcon,
    'door-latch': door.LatchIcon,
    'door-locked-out': door.LockedOutIcon,
    'door-panel': door.PanelIcon,
    'door-strike': door.StrikeIcon,
    'door-track': door.DoorTrackIcon,

    electrical: electrical.ElectricalIcon,
    'electrical-cable-data-out': electrical.CableDataOutletIcon,
    'electrical-circuit-breaker': electrical.CircuitBreakerIcon,
    'electrical-controlled-access': electrical.ControlledAccessIcon,
    'electrical-gfci': electrical.GFCIIcon,
    'electrical-light-bulb': electrical.LightBulbIcon,
    'electrical-light-fixture': electrical.LightFixtureIcon,
    'electrical-light-switch': electrical.LightSwitchIcon,
    'electrical-outlet': electrical.ElectricalOutletIcon,
    'electrical-phone-jack': electrical.PhoneJackIcon,
    'electrical-photocell': electrical.PhotocellIcon,
    'electrical-wiring': electrical.WiringIcon,

    exterior: exterior.ExteriorIcon,
    'exterior-awning': exterior.AwningIcon,
    'exterior-balcony': exterior.BalconyIcon,
    'exterior-brick': exterior.BrickIcon,
    'exterior-column': exterior.ColumnIcon,
    'exterior-downspout': exterior.DownspoutIcon,
    'exterior-dryer-vent': exterior.DryerVentIcon,
    'exterior-foundation': exterior.FoundationIcon,
    'exterior-framing': exterior.FramingIcon,
    'exterior-gate': exterior.GateIcon,
    'exterior-gutter': exterior.GutterIcon,
    'exterior-handrails': exterior.HandrailsIcon,
    'exterior-pavers': exterior.PaversIcon,
    'exterior-ramp': exterior.RampIcon,
    'exterior-sheathing': exterior.SheathingIcon,
    'exterior-sidewalk': exterior.SidewalkIcon,
    'exterior-siding': exterior.SidingIcon,
    'exterior-soffit': exterior.SoffitIcon,
    'exterior-stairs': exterior.StairsIcon,
    'exterior-stucco': exterior.StuccoIcon,
    'exterior-trim': exterior.TrimIcon,
    'exterior-underlayment': exterior.UnderlaymentIcon,

    'fire-life-safety': fireLifeSafety.FireLifeSafetyIcon,
    'fire-life-safety-fire-alarm': fireLifeSafety.FireAlarmIcon,
    'fire-life-safety-fire-extinguisher': fireLifeSafety.FireExtinguisherIcon,
    'fire-life-safety-fire-sprinkler': fireLifeSafety.FireSprinklerIcon,
    'fire-life-safety-hydrant': fireLifeSafety.HydrantIcon,
    'fire-life-safety-intrusion-alarm': fireLifeSafety.IntrusionAlarmIcon,
    'fire-life-safety-security-camera': fireLifeSafety.SecurityCameraIcon,
    'fire-life-safety-signage': fireLifeSafety.SafetySignageIcon,
    'fire-life-safety-smoke-detector': fireLifeSafety.SmokeDetectorIcon,

    flooring: flooring.FlooringIcon,
    'flooring-carpet': flooring.CarpetIcon,
    'flooring-concrete': flooring.FlooringConcreteIcon,
    'flooring-tile': flooring.TileIcon,
    'flooring-vinyl': flooring.VinylIcon,
    'flooring-wood': flooring.WoodIcon,

    'grounds-landscaping': groundsLandscaping.GroundsLandscapingIcon,
    'grounds-landscaping-annuals': groundsLandscaping.AnnualsIcon,
    'grounds-landscaping-drainage': groundsLandscaping.DrainageIcon,
    'grounds-landscaping-fencing': groundsLandscaping.FencingIcon,
    'grounds-landscaping-fountain': groundsLandscaping.FountainIcon,
    'grounds-landscaping-groundcover': groundsLandscaping.GroundcoverIcon,
    'grounds-landscaping-irrigation': groundsLandscaping.IrrigationIcon,
    'grounds-landscaping-retaining-wall': groundsLandscaping.RetainingWallIcon,
    'grounds-landscaping-retention-pond': groundsLandscaping.RetentionPondIcon,
    'grounds-landscaping-shrubs': groundsLandscaping.ShrubsIcon,
    'grounds-landscaping-trees': groundsLandscaping.TreesIcon,
    'grounds-landscaping-turf': groundsLandscaping.TurfIcon,

    'guests-occupants': conduct.GuestOccupantsIcon,
    'guests-occupants-suspected-occupancy': conduct.SuspectedOccupancyIcon,
    'guests-occupants-too-many-guests': conduct.TooManyGuestsIcon,
    'guests-occupants-unsupervised-minor': conduct.UnsupervisedMinorIcon,

    'heating-cooling': heatingCooling.HeatingCoolingIcon,
    'heating-cooling-air-filter': heatingCooling.AirFilterIcon,
    'heating-cooling-blower': heatingCooling.BlowerIcon,
    'heating-cooling-compressor': heatingCooling.CompressorIcon,
    'heating-cooling-condensor': heatingCooling.CondenserIcon,
    'heating-cooling-drain-line': heatingCooling.DrainLineIcon,
    'heating-cooling-evaporator': heatingCooling.EvaporatorIcon,
    'heating-cooling-refrigerant-line': heatingCooling.RefrigerantLineIcon,
    'heating-cooling-return-vent': heatingCooling.ReturnVentIcon,
    'heating-cooling-supply-vent': heatingCooling.SupplyVentIcon,
    'heating-cooling-thermostat': heatingCooling.ThermostatIcon,

    housekeeping: housekeeping.HousekeepingIcon,
    'housekeeping-cleaning': housekeeping.CleaningIcon,
    'housekeeping-climate-control': housekeeping.ClimateControlIcon,
    'housekeeping-pest-control': housekeeping.PestControlIcon,
    'housekeeping-smoking': housekeeping.SmokingIcon,
    'housekeeping-trash': housekeeping.TrashIcon,

    interior: interior.InteriorIcon,
    'interior-baseboard': interior.BaseboardIcon,
    'interior-cabinet': interior.CabinetIcon,
    'interior-countertop': interior.CountertopIcon,
    'interior-drawer': interior.DrawerIcon,
    'interior-grab-bar': interior.GrabBarIcon,
    'interior-insulation': interior.InsulationIcon,
    'interior-microbial-growth': interior.MicrobialGrowthIcon,
    'interior-moulding': interior.MouldingIcon,
    'interior-paint': interior.PaintIcon,
    'interior-shelving': interior.ShelvingIcon,
    'interior-shower-rod': interior.ShowerRodIcon,
    'interior-texture-drywall': interior.TextureDrywallIcon,
    'interior-towel-bar': interior.TowelBarIcon,
    leasing: others.LeasingIcon,

    noise: conduct.NoiseIcon,
    'noise-domestic-dispute': conduct.DomesticDisputeIcon,
    'noise-music': conduct.MusicIcon,
    'noise-stomping': conduct.StompingIcon,

    parking: parking.ParkingIcon,
    'parking-ada-accessibility': parking.ADAAccessabilityIcon,
    'parking-boat': parking.BoatIcon,
    'parking-commercial-vehicle': parking.CommercialVehicleIcon,
    'parking-limited-spaces': parking.LimitedSpacesIcon,
    'parking-out-of-service-vehicle': parking.OutofServiceVehicleIcon,
    'parking-rv': parking.RVIcon,
    'parking-trailer': parking.TrailerIcon,

    pet: pet.PetIcon,
    'pet-aggression': pet.AggressionIcon,
    'pet-breed-restrictions': pet.BreedRestrictionsIcon,
    'pet-noise': pet.PetNoiseIcon,
    'pet-physical-damage': pet.PhysicalDamageIcon,
    'pet-unauthorized-pet': pet.UnauthorizedPetIcon,
    'pet-unleashed': pet.UnleashedPetIcon,
    'pet-vaccination': pet.VaccinationIcon,
    'pet-waste': pet.WasteIcon,

    plumbing: plumbing.PlumbingIcon,
    'plumbing-backflow-preventer': plumbing.BackflowPreventerIcon,
    'plumbing-faucet': plumbing.FaucetIcon,
    'plumbing-leak': plumbing.LeakIcon,
    'plumbing-lift-station': plumbing.LiftStationIcon,
    'plumbing-meter': plumbing.MeterIcon,
    'plumbing-pipe': plumbing.PipeIcon,
    'plumbing-shower-enclosure': plumbing.ShowerEnclosureIcon,
    'plumbing-shower-head': plumbing.ShowerHeadIcon,
    'plumbing-sink': plumbing.SinkIcon,
    'plumbing-toilet': plumbing.ToiletIcon,
    'plumbing-tub': plumbing.TubIcon,
    'plumbing-valve': plumbing.ValveIcon,
    'plumbing-water-heater': plumbing.WaterHeaterIcon,

    'policy-violation': conduct.PolicyViolationIcon,
    'policy-violation-satellite-dish': conduct.SatelliteDishIcon,

    roof: roof.RoofIcon,
    'roof-decking': roof.DeckingIcon,
    'roof-metal': roof.RoofMetalIcon,
    'roof-shingles': roof.ShinglesIcon,

    street: street.StreetIcon,
    'street-asphalt': street.AsphaltIcon,
    'street-bollard': street.BollardIcon,
    'street-concrete': street.StreetConcreteIcon,
    'street-curb': street.CurbIcon,
    'street-lightpole': street.LightpoleIcon,
    'street-signage': street.SignageIcon,
    'street-speed-bump': street.SpeedBumpIcon,
    'street-striping': street.StripingIcon,

    'suspicious-activity': conduct.SuspiciousActivityIcon,
    'suspicious-activity-loitering': conduct.LoiteringIcon,
    'suspicious-activity-solicitation': conduct.SolicitationIcon,

    vandalism: conduct.VandalismIcon,
    'vandalism-broken-windows': conduct.BrokenWindowsIcon,
    'vandalism-grafitti': conduct.GraffitiIcon,

    window: windows.WindowIcon,
    'window-frame': windows.WindowFrameIcon,
    'window-glass': windows.GlassIcon,
    'window-lock': windows.LockIcon,
    'window-mini-blinds': windows.MiniBlindsIcon,
    'window-screen': windows.ScreenIcon,
    'window-track': windows.WindowTrackIcon,
    'window-vertical-blinds': windows.VericalBlindsIcon,
    'answering-service-maintenance': others.VoicemailIcon,
    'trash-compactor': others.TrashCompactorIcon,
    'new-category': others.NewIcon,
  }),
)

export type RequestedKinds = Pick<ServiceRequestRecord, 'category' | 'subcategory'>

/** What the request is about, as closely as its kinds tell. */
export const categoryIcon = ({ category, subcategory }: RequestedKinds): IconComponent =>
  categoryIcons.get(subcategory?.icon ?? '') ?? categoryIcons.get(category.icon ?? '') ?? Wrench
