/*
 * Icons for roads and what stands on or beside them, two of them ready-made and the rest drawn
 * here.
 */
import { Directions, Street } from '@habitra/icons'
import { box, draw, ring } from './draw'

export const StreetIcon = Street
export const AsphaltIcon = draw(
  ring(72, 160, 48),
  ring(200, 176, 32),
  'M72 160h40M112 160v-40h104v24M120 120v-80h88v80M104 40h120M24 224h208',
)
export const BollardIcon = draw('M88 216v-136a40 40 0 0 1 80 0v136M88 104h80M88 144h80M48 216h160')
/**
 * The chassis line stops at the wheels' sides, 60 and 108 for the one at 84.
 */
export const StreetConcreteIcon = draw(
  'M164 184v-88h32l36 48v40M164 184h-56M24 184h36M24 116q0 -40 36 -48l28 -8 32 36 -12 48h-48q-36 0 -36 -28z',
  ring(84, 192, 24),
  ring(192, 192, 24),
)
export const CurbIcon = draw(
  box(24, 160, 72, 56, 4),
  'M24 160l56 -128M96 160l24 -128M232 216l-48 -184M164 208l-4 -28M156 132l-4 -28M148 56l-2 -16',
)
export const LightpoleIcon = draw(
  'M128 224v-96M96 224h64M88 64h80l-16 64h-48zM88 64l40 -32 40 32M48 80h.1M40 120l16 -8M208 80h.1M216 120l-16 -8',
)
export const SignageIcon = Directions
/**
 * The s command mirrors the control point before it, which keeps the top of the bump smooth at x
 * 128.
 */
export const SpeedBumpIcon = draw('M24 200h40c32 0 32 -56 64 -56s32 56 64 56h40M48 120q80 -104 160 -8M208 64v48h-48')
export const StripingIcon = draw('M24 40h208M24 216h208M52 88v80M104 88v80M152 88v80M204 88v80')
