import { Microwave, Refrigerator, WashingMachine } from '@habitra/icons'
import { box, dot, draw, ring, snowflake } from './draw'

export const AppliancesIcon = draw(
  box(24, 32, 88, 192),
  'M24 96h88M56 64v.1M56 128v24M112 104h112a8 8 0 0 1 8 8v104a8 8 0 0 1 -8 8h-120',
  ring(172, 164, 28),
)
export const DishwasherIcon = draw(
  box(40, 32, 176, 192),
  'M40 80h176M72 56h24M96 112h64v16a32 32 0 0 1 -64 0zM128 160v32M104 192h48',
)
export const DisposalIcon = draw(
  'M32 24v40a16 16 0 0 0 16 16h160a16 16 0 0 0 16 -16v-40M104 80v32M152 80v32',
  box(64, 112, 112, 112, 16),
  'M92 176l18 -20 18 20 18 -20M176 176h40a8 8 0 0 1 8 8v40',
)
export const DryerIcon = draw(
  box(40, 32, 176, 192),
  ring(128, 144, 56),
  dot(72, 60),
  'M112 120q-16 12 0 24t0 24M144 120q-16 12 0 24t0 24',
)
export const FreezerIcon = draw(box(56, 24, 144, 208), snowflake(128, 128))
export const MicrowaveIcon = Microwave
export const OvenIcon = draw(box(32, 32, 192, 192), 'M32 88h192', dot(72, 60), dot(104, 60), box(72, 120, 112, 64))
export const RefrigeratorIcon = Refrigerator
export const StoveIcon = draw(
  box(32, 32, 192, 192),
  ring(84, 84, 20),
  ring(172, 84, 20),
  ring(84, 172, 20),
  ring(172, 172, 20),
)
export const WasherIcon = WashingMachine
