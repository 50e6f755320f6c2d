import { useQueryClient } from '@tanstack/react-query'
import { getAccessCodeQueryKey, notePinChange, useInvalidateUnitAccess } from '../../../hooks/unitAccess'
import { useToldMutation } from '../../../hooks/useToldMutation'
import { useFormErrorBanner } from '../../../utils/banners'
import { reasonsOf } from '../../../utils/http'
import { writeSurely } from '../../../utils/sureWrites'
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
    scope: { id: 'access-code' },
    mutationFn: (variables: Variables) => changeCode(unitId, accessItem, createRequest(variables)),
    name: 'useCodeChange',
    failed: (error) => reasonsOf(error).join('\n') || failure,
    onSettled: () => {
      notePinChange()
      void client.invalidateQueries({ queryKey: getAccessCodeQueryKey() })
      void invalidateUnitAccess(unitId)
    },
  })
}

/** A reply without a code: it got lost, but the platform has the request, as its record tells. */
const changeCode = (unitId: number | undefined, accessItem: ChangedCode, send: SendCode): Promise<{ code?: string }> =>
  writeSurely({
    write: async () => send(getCodeChangePath(accessItem?.actions?.replace, unitId)),
    read: async () => ((await isChanging(unitId, accessItem)) ? {} : undefined),
  })

async function isChanging(unitId: number | undefined, accessItem: ChangedCode) {
  const { resident } = await unitAccessApi.getUnitAccess(unitId)
  const held = resident.pin_codes.find(({ id }) => id === accessItem?.id)
  return Boolean(
    held && (held.code !== accessItem?.code || held.devices.some(({ status }) => status === 'pending_replace')),
  )
}
