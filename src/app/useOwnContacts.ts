import { useEffect } from 'react'
import { crashReporting } from '../bridges/crashReporting'
import { useProfileQuery } from '../hooks/profile'
import { forgetOthersContacts } from '../utils/contacts'

/** Nothing of another resident's address book stays on the phone. */
export function useOwnContacts() {
  const residentId = useProfileQuery().data?.id
  useEffect(() => {
    if (residentId) forgetOthersContacts().catch(crashReporting.captureException)
  }, [residentId])
}
