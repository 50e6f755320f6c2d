import { open } from '../router'

type StatusItem = {
  id: string
  /** "scheduled" = not begun, anything else = under way. */
  status: string
  components: { name: string }[]
  /** Address of its page. */
  shortlink: string
}

export type StatusPageSummary = {
  incidents: StatusItem[]
  scheduled_maintenances: (StatusItem & { scheduled_for: string; scheduled_until: string })[]
}

// An outside service with a path that the platform itself doesn't use.
export const statusPageRoutes = [open('GET /v2/summary.json', ({ world }) => world.status)]
