/*
 * Icons for fire protection and security, with the flame helper shared by the general icon and the
 * alarm, and two ready icons passed on as they are.
 */
import { SecurityCamera, Siren } from '@habitra/icons'
import { box, dot, draw, flame, ring } from './draw'

export const FireLifeSafetyIcon = draw(
  'M40 56a8 8 0 0 1 8 -8h160a8 8 0 0 1 8 8v56c0 72 -48 100 -88 112c-40 -12 -88 -40 -88 -112z',
  flame(128, 172),
)
/**
 * A flame rises 84 from its foot, so a foot at 164 puts the tip at 80, within the ring's 60 to
 * 196.
 */
export const FireAlarmIcon = draw(ring(128, 128, 68), flame(128, 164), 'M40 64q-32 64 0 128M216 64q32 64 0 128')
export const FireExtinguisherIcon = draw(
  'M88 224v-96a40 40 0 0 1 80 0v96a8 8 0 0 1 -8 8h-64a8 8 0 0 1 -8 -8zM128 88v-32M88 56h72l40 -24M160 56l40 16M88 56c-32 0 -48 32 -48 80v24M88 152h80',
)
export const FireSprinklerIcon = draw(
  'M40 32h176M128 32v32M96 64h64M104 64l24 40 24 -40M88 104h80M80 144l-16 24M56 192l-16 24M128 144v24M128 192v24M176 144l16 24M200 192l16 24',
)
export const HydrantIcon = draw(
  'M72 216v-112a56 56 0 0 1 112 0v112M40 216h176M48 104h160M128 48v-16M72 136h-32v40h32M184 136h32v40h-32',
  ring(128, 156, 20),
)
export const IntrusionAlarmIcon = Siren
export const SecurityCameraIcon = SecurityCamera
export const SafetySignageIcon = draw(
  box(24, 56, 208, 144),
  dot(140, 88),
  'M88 116l24 -12 20 8 16 20 20 0M128 112l-12 28 24 12v24M112 144l-12 16h-24',
)
/**
 * In each wisp, t mirrors the curve before it, so the second half swings the other way without a
 * control point of its own.
 */
export const SmokeDetectorIcon = draw(
  'M24 40h208M48 40v16a40 40 0 0 0 40 40h80a40 40 0 0 0 40 -40v-16M88 136q-20 20 0 40t0 40M128 136q-20 20 0 40t0 40M168 136q-20 20 0 40t0 40',
)
