import type { Session } from './sections/sessions'
import type { Unit } from './sections/units'
import type { Invitation, Resident } from './sections/users'
import { createResident, seedApartment } from './seed/apartment'

/** Everything that one local platform knows, from its seeding to the next fresh world. */
export class World {
  readonly sessions: Session[] = []
  /** Failed sign-ins in a row, by e-mail. */
  readonly failedSignIns = new Map<string, number>()
  /** Residents who have given their password, by the token for the second factor. */
  readonly secondFactors = new Map<string, number>()
  readonly residents: Resident[]
  readonly units: Unit[]
  readonly invitations: Invitation[]

  private readonly timers = new Set<NodeJS.Timeout>()

  /** `speed` 1 is a home's own pace, 10 ten times that; "instant" leaves out every delay. */
  constructor(readonly speed: number | 'instant' = 1) {
    const seed = seedApartment()
    this.residents = seed.residents
    this.units = seed.units
    this.invitations = seed.invitations
  }

  unitsOf({ unit_ids }: Resident) {
    return this.units.filter(({ id }) => unit_ids.includes(id))
  }

  addResident(account: Pick<Resident, 'email' | 'password' | 'unit_ids'>) {
    const id = Math.max(...this.residents.map((resident) => resident.id)) + 1
    this.residents.push(createResident({ id, first_name: 'New', last_name: 'Resident', ...account }))
  }

  after(seconds: number, action: () => void) {
    const timer = setTimeout(
      () => {
        this.timers.delete(timer)
        action()
      },
      this.speed === 'instant' ? 0 : (seconds * 1000) / this.speed,
    )
    this.timers.add(timer)
  }

  /** Nothing happens in it any more. */
  end() {
    this.timers.forEach(clearTimeout)
    this.timers.clear()
  }
}
