import { keepPreviousData, useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useErrorBanner } from '../../utils/banners'
import {
  compareContacts,
  contactsStrings,
  deleteContact,
  getContacts,
  setContacts,
  type ImportedContact,
} from '../../utils/contacts'
import { storeQueryKeys } from '../../utils/storage'
import { useReadFailure } from '../useReadFailure'

const contactsQueryKey = storeQueryKeys.detail('contacts')

/** The imported contacts that match the search, by name. A failure shows a banner. */
export function useGetContacts(searchTerm = '') {
  const showError = useErrorBanner()
  const query = useQuery({
    queryKey: [...contactsQueryKey, searchTerm],
    queryFn: () => getContacts(searchTerm),
    select: sortContacts,
    networkMode: 'always',
    // The phone answers within a moment: placeholders would only flicker with each letter typed.
    placeholderData: keepPreviousData,
  })
  useReadFailure(query.error, () => showError(contactsStrings.error_importing_contacts))
  return query
}

const sortContacts = (contacts: ImportedContact[]) => [...contacts].sort(compareContacts)

export const useSetContacts = () => useChangeContacts(setContacts)

/** Takes the contact's id. */
export const useDeleteContact = () => useChangeContacts(deleteContact)

/** A failure shows a banner, and changes nothing. */
function useChangeContacts<Change>(mutationFn: (change: Change) => Promise<unknown>) {
  const client = useQueryClient()
  const showError = useErrorBanner()
  return useMutation({
    mutationFn,
    // With the searches: one of them may be on the screen.
    onSuccess: () => client.invalidateQueries({ queryKey: contactsQueryKey }),
    onError: () => void showError(),
  })
}
