import { useQueryClient, type QueryKey } from '@tanstack/react-query'
import { sortByName, type AutomationRecord } from '../utils/automations'
import { devicesQueryKey } from '../utils/devices'
import { common } from '../utils/strings'
import { scenesByUnitQueryKey } from './scenes'
import { useToldMutation } from './useToldMutation'

type TextKey = keyof typeof common.english

interface AutomationRequest<Variables, Reply> {
  /** In the console. */
  name: string
  request: (variables: Variables) => Promise<Reply>
  /** Of the record that is changed or deleted; a new one has none. */
  id?: number
  /** Of the list in which the record stands. */
  queryKey: QueryKey
  done: TextKey
  failed: TextKey
  /** Puts the reply among the records that are listed. */
  change: (records: AutomationRecord[], reply: Reply) => AutomationRecord[]
}

/** Puts a changed record into the list at once. Otherwise a resident who opens it right away would edit the old record. */
export function useAutomationMutation<Variables, Reply>({
  name,
  request,
  id,
  queryKey,
  done,
  failed,
  change,
}: AutomationRequest<Variables, Reply>) {
  const client = useQueryClient()
  return useToldMutation({
    subject: id === undefined ? name : `automation-${id}`,
    name,
    // Two saves of a record run one after the other, so that the later save holds. Other records don't wait for them.
    scope: id === undefined ? undefined : { id: `automation-${id}` },
    mutationFn: request,
    done: common.localeStrings[done],
    failed: common.localeStrings[failed],
    onSuccess: (reply) =>
      void client.setQueryData<AutomationRecord[]>(queryKey, (records) => records && change(records, reply)),
    onError: () => {
      // A device or scene that has left the home may be the reason: then the screen says so.
      void client.invalidateQueries({ queryKey: devicesQueryKey })
      void client.invalidateQueries({ queryKey: scenesByUnitQueryKey })
    },
    // After a failure, too: the reply may have got lost, not the change.
    onSettled: () => void client.invalidateQueries({ queryKey }),
  })
}

export const withoutRecord = (records: AutomationRecord[], id: number | undefined) =>
  records.filter((record) => record.id !== id)
export const withRecord = (records: AutomationRecord[], record: AutomationRecord) =>
  [...withoutRecord(records, record.id), record].sort(sortByName)
