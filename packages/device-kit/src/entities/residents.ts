import { formatPhone } from '@habitra/formatters'
import type { ThemeColor, ThemeColors } from '@habitra/tokens'
import { formatMoveDate, type DateGetter } from './calendarDates'

export type WorkflowJob = { status: string }

/** One move in or out. */
export type ResidentWorkflow = { id: number; status: string; jobs?: WorkflowJob[] | null }

export type ResidentRecord = {
  first_name: string
  last_name: string
  email?: string | null
  phone_number?: string | null
  moved_in?: boolean | null
  /** Calendar dates of the property. */
  move_in_date?: string | null
  move_out_date?: string | null
  workflows?: ResidentWorkflow[] | null
  /** "ok" for whoever can make the next move, "error" where something stands in the way. */
  transition_validation?: { status: string } | null
}

type Resident = ResidentRecord | null | undefined

export const getResidentName = ({ first_name, last_name }: ResidentRecord) => `${first_name} ${last_name}`
export const getResidentEmail = ({ email }: ResidentRecord) => email
export const getResidentPhone = ({ phone_number }: ResidentRecord) => formatPhone(phone_number)

/** A text. */
export const isResidentMovedIn = ({ moved_in }: ResidentRecord) => (moved_in ? 'Moved In' : 'Not Moved In')

export const getResidentMoveInDate: DateGetter<ResidentRecord> = (resident) => formatMoveDate(resident.move_in_date)
export const getResidentMoveOutDate: DateGetter<ResidentRecord> = (resident) => formatMoveDate(resident.move_out_date)

/** The one with the greatest id, wherever it stands. */
export const getResidentMostRecentWorkflow = ({ workflows }: ResidentRecord) =>
  workflows?.reduce<ResidentWorkflow | undefined>(
    (newest, workflow) => (newest && newest.id >= workflow.id ? newest : workflow),
    undefined,
  )

export const getResidentJobsByStatus = (jobs: WorkflowJob[] | null | undefined, statuses: string[] = []) =>
  (jobs ?? []).filter(({ status }) => statuses.includes(status))

const colorsByStatus = {
  'Moved in': 'successPrimary',
  'Not moved in': 'warningPrimary',
  'Move in processing': 'infoPrimary',
  'Move out processing': 'infoPrimary',
  'Moved in, with exceptions': 'errorPrimary',
  'Moved out, with exceptions': 'errorPrimary',
  '': 'gray600',
} satisfies Record<string, ThemeColor>

/** How far the resident's last move has come. */
export function getResidentMIMOStatus(resident: Resident): keyof typeof colorsByStatus {
  if (!resident) return ''
  const { moved_in: movedIn } = resident
  const workflow = getResidentMostRecentWorkflow(resident)
  if (!workflow || workflow.status === 'completed') return movedIn ? 'Moved in' : 'Not moved in'
  const has = (...statuses: string[]) => getResidentJobsByStatus(workflow.jobs, statuses).length > 0
  if (has('failed', 'stopped')) return movedIn ? 'Moved in, with exceptions' : 'Moved out, with exceptions'
  if (has('not_started', 'started')) return movedIn ? 'Move in processing' : 'Move out processing'
  return ''
}

export const getResidentMIMOColor = (resident: Resident, colors?: ThemeColors) =>
  resident && colors ? colors[colorsByStatus[getResidentMIMOStatus(resident)]] : '#000'

export function getResidentAvailabilityStatus(resident: Resident) {
  const status = resident?.transition_validation?.status
  if (status === 'ok') return `Available for ${resident?.moved_in ? 'Move Out' : 'Move In'}`
  return status === 'error' ? 'Attention Required' : ''
}

export const getResidentAvailabilityColor = (resident: Resident, colors?: ThemeColors) => {
  if (!resident || !colors) return '#000'
  return resident.transition_validation?.status === 'error' ? colors.errorPrimary : colors.gray600
}
