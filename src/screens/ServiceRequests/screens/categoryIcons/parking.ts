/*
 * Icons for vehicles and parking places, three ready-made and the rest drawn from the side or from
 * above.
 */
import { DeliveryTime, Parking, WheelChair } from '@habitra/icons'
import { box, draw, ring } from './draw'

export const ParkingIcon = Parking
export const ADAAccessabilityIcon = WheelChair
export const BoatIcon = draw('M112 24v112h-72zM144 56v80h64zM24 168h208l-24 48h-160z')
export const CommercialVehicleIcon = DeliveryTime
export const LimitedSpacesIcon = draw(
  'M24 216v-176h208v176M128 40v176',
  box(52, 88, 48, 104, 16),
  box(156, 88, 48, 104, 16),
  'M52 120h48M156 120h48',
)
/**
 * The body's lower line breaks where the wheels are: 76 ± 20 leaves out 56 to 96, and 180 ± 20
 * leaves out 160 to 200. RVIcon does the same with a radius of 24.
 */
export const OutofServiceVehicleIcon = draw(
  'M56 200h-24a8 8 0 0 1 -8 -8v-40l32 -8 24 -40h88l32 40h24a8 8 0 0 1 8 8v40a8 8 0 0 1 -8 8h-24M96 200h64M56 144h144M104 24l48 48M152 24l-48 48',
  ring(76, 200, 20),
  ring(180, 200, 20),
)
export const RVIcon = draw(
  'M48 192h-16a8 8 0 0 1 -8 -8v-120a8 8 0 0 1 8 -8h160a8 8 0 0 1 8 8l32 72v48a8 8 0 0 1 -8 8h-16M96 192h64M160 136h72',
  box(56, 88, 72, 48),
  ring(72, 192, 24),
  ring(184, 192, 24),
)
export const TrailerIcon = draw(box(72, 80, 160, 80), 'M72 160h-48v24M112 80v80M192 80v80', ring(152, 188, 28))
