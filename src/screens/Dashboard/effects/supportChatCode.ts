import { getPhoneSystem, type PhoneSystem } from '@habitra/utils'
import { useQuery } from '@tanstack/react-query'
import { useHasIntercomSupportChat } from '../../../hooks/persona'
import { api } from '../../../utils/http'
import { hardlyChanging } from '../../../utils/queryClient'

/** By this code the chat service believes that the resident is who the app says. */
interface IdentityCode {
  intercom_auth_code?: string
}

export const getHMACForIntercomSupport = (params: { platform: PhoneSystem }) =>
  api.get<IdentityCode>('/v1/intercom/user-intercom-token', { params })

export function useGetIntercomSupportHMACQuery() {
  return useQuery({
    queryKey: ['intercom_support_HMAC'],
    queryFn: () => getHMACForIntercomSupport({ platform: getPhoneSystem() }),
    enabled: useHasIntercomSupportChat(),
    ...hardlyChanging,
  })
}
