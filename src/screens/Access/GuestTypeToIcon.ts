import { DeliveryTime, Person, Timer, TimerRecurring, type IconComponent } from '@habitra/icons'
import type { ActivationType } from '../../utils/unitAccess'

export const GuestTypeToIcon: Record<ActivationType, IconComponent> = {
  permanent: Person,
  temporary: Timer,
  recurring: TimerRecurring,
  delivery: DeliveryTime,
}
