import { firstCharacter } from '@habitra/utils'
import { useProfileQuery } from './queries'

const first = (text: string | undefined) => firstCharacter(text).toUpperCase()

/** Of the first two words; "U" for nobody. */
export function useGetInitials(name?: string) {
  if (!name) return 'U'
  const [one, two] = name.split(' ')
  return first(one) + first(two)
}

/** Of the signed-in resident. */
export function useGetUserInitials() {
  const { data: profile } = useProfileQuery()
  return (first(profile?.first_name) || 'U') + first(profile?.last_name)
}

export function useGetUserFullName() {
  const { data: { first_name, last_name } = {} } = useProfileQuery()
  return first_name || last_name ? `${first_name ?? ''} ${last_name ?? ''}` : undefined
}

export const useGetUserEmail = () => useProfileQuery().data?.email
