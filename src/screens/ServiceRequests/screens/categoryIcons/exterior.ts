/*
 * Icons for the outside of a building, from roof edge and walls down to paving. They share one
 * coordinate space, with much of the line work running between 24 and 232, and many are
 * symmetrical about 128. Details are placed by hand on the outlines they touch, so a changed
 * outline does not carry them along.
 */
import { Building, Concrete } from '@habitra/icons'
import { box, draw, drop, ring } from './draw'

export const ExteriorIcon = Building
/**
 * The a command repeats for each further set of seven numbers, so this is four half circles of 52,
 * which take the edge from 232 back to 24.
 */
export const AwningIcon = draw(
  'M48 40h160l24 64v12a26 26 0 0 1 -52 0 26 26 0 0 1 -52 0 26 26 0 0 1 -52 0 26 26 0 0 1 -52 0v-12zM24 104h208M56 168v56M200 168v56',
)
export const BalconyIcon = draw(
  'M72 136v-56a56 56 0 0 1 112 0v56M128 24v192M24 136h208M24 216h208M40 136v80M84 136v80M172 136v80M216 136v80',
)
export const BrickIcon = Concrete
export const ColumnIcon = draw('M56 32h144M56 224h144M72 64h112M72 192h112M88 64v128M128 64v128M168 64v128')
export const DownspoutIcon = draw(
  'M32 32h144v16a24 24 0 0 1 -24 24h-96a24 24 0 0 1 -24 -24zM80 72v104a40 40 0 0 0 40 40h32v-40h-24a8 8 0 0 1 -8 -8v-96',
  drop(200, 168),
)
export const DryerVentIcon = draw(
  box(24, 40, 112, 176),
  'M56 84h48M56 128h48M56 172h48M168 88q16 -16 32 0t32 0M168 128q16 -16 32 0t32 0M168 168q16 -16 32 0t32 0',
)
export const FoundationIcon = draw(
  'M64 136v-48l64 -56 64 56v48',
  box(24, 136, 208, 80),
  'M24 176h208M96 136v40M160 136v40M128 176v40',
)
export const FramingIcon = draw(
  'M24 120l104 -88 104 88M48 100v124h160v-124M48 136h160M100 136v88M156 136v88M128 32v104',
)
/**
 * The outer bars stop at 94 because the curved top rail passes there at x 80 and x 176; the middle
 * bar reaches its peak at 56.
 */
export const GateIcon = draw(
  'M32 40v184M224 40v184M32 104q56 0 96 -48q40 48 96 48M32 200h192M80 94v106M128 56v144M176 94v106',
)
export const GutterIcon = draw(
  'M24 32l144 80M72 60v164M128 112h104v8a32 32 0 0 1 -32 32h-40a32 32 0 0 1 -32 -32z',
  drop(180, 176),
)
/**
 * Each post stands in the middle of a tread and ends on the sloping rail. At x 108 the rail is at
 * 136 - 56 × 112 / 160 ≈ 97, hence 184 - 87.
 */
export const HandrailsIcon = draw('M24 224h56v-40h56v-40h56v-40h40M52 224v-88l160 -112M108 184v-87M164 144v-86')
export const PaversIcon = draw(box(32, 32, 192, 192), 'M128 32v192M32 128h192M80 32v96M176 128v96M128 80h96M32 176h96')
export const RampIcon = draw('M24 208h208v-88zM40 136l112 -56M112 72l40 8 -12 40')
export const SheathingIcon = draw('M24 104l104 -80 104 80M40 92v132h52M84 92v132M116 120l104 -12 12 104 -104 12z')
export const SidewalkIcon = draw(
  ring(136, 40, 16),
  'M96 120l32 -32 24 24 28 8M128 88l-8 48 32 24 8 40M116 148l-12 28 -28 24M24 224h208',
)
export const SidingIcon = draw('M40 216v-112l88 -72 88 72v112zM40 104h176M40 140h176M40 178h176')
export const SoffitIcon = draw(
  'M24 112l152 -80M24 112h152M176 32v192M72 192v-48M56 160l16 -16 16 16M128 192v-48M112 160l16 -16 16 16',
)
export const StairsIcon = draw('M24 208h52v-48h52v-48h52v-48h52')
export const StuccoIcon = draw(
  'M224 32l-72 72M120 72l64 64 -144 80zM40 40h.1M80 40h.1M40 80h.1M216 176h.1M176 216h.1M216 216h.1',
)
export const TrimIcon = draw('M128 32l104 88v40l-104 -88 -104 88v-40zM128 32v40M64 152v72h128v-72')
/**
 * The dashes mirror each other about x 128, so 90 on the left answers to 166 on the right; move
 * them in pairs.
 */
export const UnderlaymentIcon = draw(
  'M24 104l104 -80 104 80M24 156l20 -17M70 117l20 -17M116 78l12 -10 12 10M166 100l20 17M212 139l20 17M24 208l104 -88 104 88M56 181v43h144v-43',
)
