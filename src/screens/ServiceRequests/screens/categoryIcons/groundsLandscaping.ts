/*
 * Icons for planting, water and walls outdoors, all drawn here with none taken ready from the icon
 * package. Plants are mainly curves growing from a shared ground line, while built things start
 * from box.
 */
import { box, draw, drop, ring } from './draw'

export const GroundsLandscapingIcon = draw(
  'M72 32v104M48 32h48M40 136h64v40a32 48 0 0 1 -64 0zM176 224v-96M176 160c-36 0 -48 -20 -48 -48 36 0 48 20 48 48M176 128c0 -36 16 -56 52 -56 0 36 -16 56 -52 56',
)
export const AnnualsIcon = draw(
  'M80 32l24 24 24 -24 24 24 24 -24v48a48 48 0 0 1 -96 0zM128 128v96M128 224c0 -40 -24 -64 -72 -64 0 40 24 64 72 64c48 0 72 -24 72 -64 -48 0 -72 24 -72 64',
)
export const DrainageIcon = draw(
  drop(80, 24),
  drop(176, 24),
  box(32, 128, 192, 88),
  'M72 156v32M110 156v32M146 156v32M184 156v32',
)
/**
 * The pickets are 40 wide with gaps of 36, and the rails are drawn only in the gaps (72 to 108,
 * 148 to 184) so that they do not cross the pickets.
 */
export const FencingIcon = draw(
  'M32 216v-128l20 -32 20 32v128zM108 216v-128l20 -32 20 32v128zM184 216v-128l20 -32 20 32v128zM72 120h36M148 120h36M72 176h36M148 176h36',
)
export const FountainIcon = draw(
  'M24 152h208a56 56 0 0 1 -56 56h-96a56 56 0 0 1 -56 -56zM128 152v-72a28 28 0 0 0 -56 0v32M128 80a28 28 0 0 1 56 0v32M128 80v-48M96 208v16h64v-16',
)
export const GroundcoverIcon = draw(
  'M24 200c40 0 40 -32 80 -32s40 32 80 32h48M104 168c-44 0 -64 -24 -64 -72 44 0 64 28 64 72M172 196c0 -48 20 -76 60 -76 0 48 -20 76 -60 76',
)
export const IrrigationIcon = draw(
  'M24 216h208M128 216v-72M104 144h48M104 104c0 -32 -24 -56 -64 -56M152 104c0 -32 24 -56 64 -56M128 104v-64M40 88v16M72 120v16M216 88v16M184 120v16',
)
/**
 * Joints are staggered from row to row like laid blocks. The ground behind starts and ends on the
 * wall's right edge, x 144.
 */
export const RetainingWallIcon = draw(
  box(24, 88, 120, 128),
  'M24 130h120M24 174h120M84 88v42M60 130v44M108 130v44M84 174v42M144 96q24 0 44 -24t44 -24v160a8 8 0 0 1 -8 8h-80',
)
/**
 * Each stem ends at the foot of its head: 56 + 56 = 112 and 40 + 56 = 96.
 */
export const RetentionPondIcon = draw(
  'M72 136v-24M128 128v-32M24 176a104 40 0 0 1 208 0a104 40 0 0 1 -208 0zM88 176q20 -16 40 0t40 0',
  box(60, 56, 24, 56, 12),
  box(116, 40, 24, 56, 12),
)
export const ShrubsIcon = draw(
  'M64 208a44 44 0 0 1 -12 -86 40 40 0 0 1 44 -48 44 44 0 0 1 64 0 40 40 0 0 1 44 48 44 44 0 0 1 -12 86zM128 208v-72M128 176l28 -28',
)
export const TreesIcon = draw('M76 24l44 72h-20l36 72h-120l36 -72h-20zM76 168v56M188 152v72', ring(188, 112, 40))
export const TurfIcon = draw(
  'M24 208h208M64 208q0 -40 -32 -72M80 208q-8 -64 16 -112M112 208q8 -40 40 -64M152 208q0 -64 -16 -128M176 208q-8 -48 24 -96M200 208q4 -24 24 -40',
)
