import { useQueryClient } from '@tanstack/react-query'
import { sortByName, type AutomationRecord } from '../utils/automations'
import { useToldMutation, type ToldRequest } from './useToldMutation'

interface AutomationRequest<Variables, Reply> extends Omit<ToldRequest<Variables, Reply>, 'onSuccess'> {
  /** Puts the reply among the records that are listed. */
  change: (records: AutomationRecord[], reply: Reply) => AutomationRecord[]
}

/** Lists what has changed at once: whoever opens a record before the list is read again would edit the old one. */
export function useAutomationMutation<Variables, Reply>({ change, ...request }: AutomationRequest<Variables, Reply>) {
  const client = useQueryClient()
  return useToldMutation({
    ...request,
    onSuccess: (reply) =>
      client.setQueryData<AutomationRecord[]>(request.queryKey, (records) => records && change(records, reply)),
  })
}

export const withoutRecord = (records: AutomationRecord[], id: number | undefined) =>
  records.filter((record) => record.id !== id)
export const withRecord = (records: AutomationRecord[], record: AutomationRecord) =>
  [...withoutRecord(records, record.id), record].sort(sortByName)
