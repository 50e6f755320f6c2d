import { Basketball, CoffeeMachine, DumbBells, Gamepad, Pool, TennisRacket, Volleyball } from '@habitra/icons'
import { bag, box, dot, draw, ring } from './draw'

export const CommonAreaIcon = draw(
  'M24 104a104 72 0 0 1 208 0zM128 104v120M80 160h96M40 192v32M216 192v32M24 192h32M200 192h32',
)
export const BasketballCourtIcon = Basketball
export const BilliardRoomIcon = draw(
  'M121 44a8 8 0 0 1 14 0l92 160a8 8 0 0 1 -7 12h-184a8 8 0 0 1 -7 -12z',
  dot(128, 100),
  dot(106, 140),
  dot(150, 140),
  dot(84, 180),
  dot(128, 180),
  dot(172, 180),
)
export const BusinessCenterIcon = draw(
  box(32, 72, 192, 144),
  box(104, 120, 48, 32),
  'M88 72v-24a8 8 0 0 1 8 -8h64a8 8 0 0 1 8 8v24M32 136h72M152 136h72',
)
export const CoffeeBarIcon = CoffeeMachine
export const DogParkIcon = draw(
  'M32 72c0 24 8 40 24 40h80l24 -64 20 24h36a8 8 0 0 1 8 8v8a24 24 0 0 1 -24 24h-16v96h-32v-40h-56v40h-32v-72z',
)
export const EntertainmentKitchenIcon = draw(
  'M72 216v-72a40 40 0 1 1 12 -78 46 46 0 0 1 88 0 40 40 0 1 1 12 78v72zM72 184h112',
)
export const FitnessRoomIcon = DumbBells
export const GameRoomIcon = Gamepad
export const GrillStationIcon = draw(
  'M40 104h176a88 72 0 0 1 -176 0zM96 172l-24 52M160 172l24 52M88 32q-12 16 0 24t0 16M128 32q-12 16 0 24t0 16M168 32q-12 16 0 24t0 16',
)
export const MailboxIcon = draw(
  'M24 176v-60a40 40 0 0 1 80 0v60zM64 76h128a40 40 0 0 1 40 40v60h-128M128 176v48M160 124v-92h40',
)
export const MediaRoomIcon = draw(box(24, 40, 208, 144), 'M112 84v56l48 -28zM88 216h80')
export const PlaygroundIcon = draw('M48 224v-176M96 224v-176M48 96h48M48 144h48M48 192h48M96 64c64 0 48 136 136 136')
export const PoolIcon = Pool
export const PuttingGreenIcon = draw(
  'M112 184v-152l88 36 -88 36M152 152c44 4 80 16 80 32 0 22 -46 36 -104 36s-104 -14 -104 -36c0 -14 20 -24 48 -30',
)
export const SpaIcon = draw(
  'M128 56q56 64 0 144q-56 -80 0 -144M128 200c-56 0 -96 -32 -104 -88q32 0 60 20M128 200c56 0 96 -32 104 -88q-32 0 -60 20',
)
export const TanningRoomIcon = draw(
  ring(160, 72, 28),
  'M160 16v8M160 120v8M104 72h8M208 72h8M24 104l56 72h152M88 176v40M208 176v40',
)
export const TennisCourtIcon = TennisRacket
export const TrashChuteIcon = draw(bag(128, 56), 'M40 24v208M216 24v208M128 176v56M104 208l24 24 24 -24')
export const VolleyballCourtIcon = Volleyball
