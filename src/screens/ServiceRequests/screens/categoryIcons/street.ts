import { Directions, Street } from '@habitra/icons'
import { box, draw, ring } from './draw'

export const StreetIcon = Street
export const AsphaltIcon = draw(
  ring(72, 160, 48),
  ring(200, 176, 32),
  'M72 160h40M112 160v-40h104v24M120 120v-80h88v80M104 40h120M24 224h208',
)
export const BollardIcon = draw('M88 216v-136a40 40 0 0 1 80 0v136M88 104h80M88 144h80M48 216h160')
export const StreetConcreteIcon = draw(
  'M24 88l40 -40h48l48 40v56l-32 16h-56l-48 -40zM160 104h40l32 40v48h-16M128 192h48M24 192h24M24 176h136v-16M88 192h0',
  ring(72, 200, 24),
  ring(196, 200, 20),
)
export const CurbIcon = draw('M24 104h72a16 16 0 0 1 16 16v88h120', ring(184, 136, 48), ring(184, 136, 12))
export const LightpoleIcon = draw(
  'M128 224v-96M96 224h64M88 64h80l-16 64h-48zM88 64l40 -32 40 32M48 80h.1M40 120l16 -8M208 80h.1M216 120l-16 -8',
)
export const SignageIcon = Directions
export const SpeedBumpIcon = draw(
  'M24 200h208M48 200c40 0 40 -56 80 -56s40 56 80 56M112 148l-16 52M148 148l16 52M40 112q88 -104 168 0M208 72v40h-40',
)
export const StripingIcon = draw(
  'M24 48h208M24 208h208',
  box(40, 88, 8, 80, 4),
  box(96, 88, 8, 80, 4),
  box(152, 88, 8, 80, 4),
  box(208, 88, 8, 80, 4),
)
