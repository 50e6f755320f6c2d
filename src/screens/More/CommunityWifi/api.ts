import { anyAnswer, api } from '../../../utils/http'

/** Signs the resident up, which may cost money each month. */
export const enrollCommunityWifi = () => api.patch('/v1/managed-wifi', { enroll_wifi: true }, anyAnswer)

/** `pre_shared_key` is the resident's part of the password, without the platform's. */
export const updateCommunityWifiPassword = ({
  pre_shared_key,
  password,
}: {
  pre_shared_key: string
  password: string
}) => api.patch('/v1/managed-wifi', { pre_shared_key, password }, anyAnswer)
