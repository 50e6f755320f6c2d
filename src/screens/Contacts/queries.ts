import { keepPreviousData, useQuery, useQueryClient } from '@tanstack/react-query'
import { addressBook } from '../../bridges/addressBook'
import { useReadFailure } from '../../hooks/useReadFailure'
import { useToldMutation } from '../../hooks/useToldMutation'
import { useErrorBanner } from '../../utils/banners'
import { deleteContact, getContacts, setContacts, type ImportedContact } from '../../utils/contacts'
import { storeQueryKeys } from '../../utils/storage'
import { compareContacts, contactDisplayName } from './names'
import { localeStrings } from './strings'

const contactsQueryKey = storeQueryKeys.detail('contacts')

/** The imported contacts that match the search, by name. A failure shows a banner. */
export function useGetContacts(searchTerm = '') {
  const query = useQuery({
    queryKey: [...contactsQueryKey, searchTerm],
    queryFn: () => getContacts(searchTerm),
    select: sortContacts,
    networkMode: 'always',
    // The phone answers within a moment: placeholders would only flicker with each letter typed.
    placeholderData: keepPreviousData,
  })
  useContactsFailure(query.error)
  return query
}

/**
 * The phone's address book, read anew by each screen that shows it, and when the resident comes back to the app: there
 * may be somebody new in it. A failure shows a banner.
 */
export function usePhoneContacts() {
  const query = useQuery({
    queryKey: ['phoneContacts'],
    queryFn: async () => {
      const contacts = await addressBook.getContacts()
      return contacts.filter((contact) => contactDisplayName(contact).trim()).sort(compareContacts)
    },
    networkMode: 'always',
    retry: false,
    staleTime: 0,
    gcTime: 0,
  })
  useContactsFailure(query.error)
  return query
}

function useContactsFailure(failure: Error | null) {
  const { showError } = useErrorBanner('phone-contacts')
  useReadFailure(failure, (error) => {
    console.warn('Failed to load phone contacts', error)
    return showError(localeStrings.error_importing_contacts)
  })
}

const sortContacts = (contacts: ImportedContact[]) => [...contacts].sort(compareContacts)

export const useSetContacts = () => useChangeContacts(setContacts)

/** Takes the contact's id. */
export const useDeleteContact = () => useChangeContacts(deleteContact)

/** A failure shows a banner, and changes nothing. */
function useChangeContacts<Change>(mutationFn: (change: Change) => Promise<unknown>) {
  const client = useQueryClient()
  return useToldMutation({
    subject: 'contacts',
    mutationFn,
    // With the searches: one of them may be on the screen.
    onSuccess: () => client.invalidateQueries({ queryKey: contactsQueryKey }),
  })
}
