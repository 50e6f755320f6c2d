import { client } from '../queryClient'
import { getProfile, getProfileQueryKey, type UserProfile } from './api'

/** Who is signed in, for what the phone keeps of each resident. Fails while the profile can't be read. */
export async function getResidentId() {
  const profile = await client.ensureQueryData<UserProfile>({
    queryKey: getProfileQueryKey(),
    queryFn: () => getProfile(),
    retry: false,
    networkMode: 'always',
  })
  return profile.id
}
