import { useQueryClient } from '@tanstack/react-query'
import { getAccessCodeQueryKey, notePinChange, useInvalidateUnitAccess } from '../../../hooks/unitAccess'
import { useToldMutation } from '../../../hooks/useToldMutation'
import { useFormErrorBanner } from '../../../utils/banners'
import { reasonsOf } from '../../../utils/http'
import { createSureSending } from '../../../utils/sureWrites'
import { accessStrings, getCodeChangePath, unitAccessApi, type ResidentPinCode } from '../../../utils/unitAccess'
import { useUnitId } from '../../../utils/units'

/** The resident's code from before. */
type ChangedCode = Partial<Pick<ResidentPinCode, 'id' | 'code' | 'actions'>> | undefined

type SendCode = (path: string) => Promise<{ code: string }>

/** Asks the platform for a new code for the resident. A failure shows a banner. */
export const useGenerateAccessCodeMutation = (accessItem: ChangedCode) =>
  useCodeChange(
    accessItem,
    ({ randomCodeLength }: { randomCodeLength: number }) =>
      (path) =>
        unitAccessApi.generateAccessCode(path, randomCodeLength),
    accessStrings.code_generate_request_failed,
  )

/** Sets the code that the resident has chosen. A failure shows a banner. */
export const useReplaceAccessCodeMutation = (accessItem: ChangedCode) =>
  useCodeChange(
    accessItem,
    ({ code }: { code: string }) =>
      (path) =>
        unitAccessApi.replaceAccessCode(path, code),
    accessStrings.could_not_request_code,
  )

function useCodeChange<Variables>(
  accessItem: ChangedCode,
  createRequest: (variables: Variables) => SendCode,
  failure: string,
) {
  const client = useQueryClient()
  const invalidateUnitAccess = useInvalidateUnitAccess()
  const unitId = useUnitId()
  const subject = 'access-code'
  useFormErrorBanner(subject)
  return useToldMutation({
    subject,
    // One after the other: the lock opens with the code that the resident was told last.
    scope: { id: subject },
    mutationFn: (variables: Variables) =>
      changeCode({ unitId, changed: accessItem, wanted: variables }, createRequest(variables)),
    name: 'useCodeChange',
    failed: (error) => reasonsOf(error).join('\n') || failure,
    onSettled: () => {
      notePinChange()
      void client.invalidateQueries({ queryKey: getAccessCodeQueryKey() })
      void invalidateUnitAccess(unitId)
    },
  })
}

interface SentChange {
  unitId: number | undefined
  changed: ChangedCode
  wanted: unknown
}

/** A second code would be another one than the lock has got. */
const sendOnce = createSureSending<SentChange>()

/** A reply without a code: it got lost, but the platform has the request, as its record tells. */
const changeCode = (sent: SentChange, send: SendCode): Promise<{ code?: string }> =>
  sendOnce({
    sent,
    write: async (): Promise<{ code?: string }> => send(getCodeChangePath(sent.changed?.actions?.replace, sent.unitId)),
    find: async (earlier) => ((await isChanging(earlier)) ? {} : undefined),
  })

async function isChanging({ unitId, changed }: SentChange) {
  const { resident } = await unitAccessApi.getUnitAccess(unitId)
  const held = resident.pin_codes.find(({ id }) => id === changed?.id)
  return Boolean(
    held && (held.code !== changed?.code || held.devices.some(({ status }) => status === 'pending_replace')),
  )
}
