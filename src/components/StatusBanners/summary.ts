import { listOf, readableRecord, readableRecords } from '../../utils/readableRecords'

export interface Incident {
  id: string
  /** Of a maintenance: "scheduled" before it begins, anything else while it runs. */
  status: string
  /** What it touches. */
  components: { name: string }[]
  /** Address of its own page. */
  shortlink: string
}

export interface Maintenance extends Incident {
  /** ISO 8601, like the end. */
  scheduled_for: string
  scheduled_until: string
}

/** What the platform's public status page tells. */
export interface StatusPageSummary {
  incidents: Incident[]
  scheduled_maintenances: Maintenance[]
}

/** The page is an outside service: what isn't a summary counts as a failed read. */
export function toSummary(reply: unknown): StatusPageSummary {
  const { incidents, scheduled_maintenances } = readableRecord('status page', reply as StatusPageSummary)
  return {
    incidents: readableRecords('status page', incidents, isIncident, withReadableComponents),
    scheduled_maintenances: readableRecords(
      'status page',
      scheduled_maintenances,
      isMaintenance,
      withReadableComponents,
    ),
  }
}

const withReadableComponents = <Item extends Incident>(item: Item): Item => ({
  ...item,
  components: readableRecords('status page', listOf(item.components), () => true),
})

const isIncident = ({ id, status, shortlink }: Incident) =>
  [id, status, shortlink].every((text) => text && typeof text === 'string')

const isMaintenance = (item: Maintenance) =>
  isIncident(item) && !Number.isNaN(Date.parse(item.scheduled_for) + Date.parse(item.scheduled_until))

const ANNOUNCED_BEFORE = 72 * 60 * 60 * 1000

const residentComponents = [
  'Community Manager',
  'Resident Application',
  'Core IOT Platform',
  'Corvel Access',
  'API (example)',
]

/** Whether an item touches what residents use. Work orders count for communities that have them. */
export const isComponentRelevant = (components: Incident['components'], includeWorkManagement: boolean) =>
  components.some(
    ({ name }) => residentComponents.includes(name) || (includeWorkManagement && name === 'Work Management'),
  )

export const findIncident = ({ incidents }: StatusPageSummary, includeWorkManagement: boolean) =>
  incidents.find(({ components }) => isComponentRelevant(components, includeWorkManagement))

/** The first that is under way, or begins soon after the app was opened, which may have been days ago. */
export const findMaintenance = (
  { scheduled_maintenances }: StatusPageSummary,
  includeWorkManagement: boolean,
  openedAt: number,
) =>
  scheduled_maintenances.find(
    ({ components, status, scheduled_for }) =>
      (status !== 'scheduled' || Date.parse(scheduled_for) - openedAt < ANNOUNCED_BEFORE) &&
      isComponentRelevant(components, includeWorkManagement),
  )
