import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { addressBook } from '../../bridges/addressBook/fake'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { setContacts, type ImportedContact } from '../../utils/contacts'
import { getProfileQueryKey } from '../../utils/profile'
import { client } from '../../utils/queryClient'
import { clearStores } from '../../utils/storage'
import { TestProviders } from '../../utils/testProviders'
import { useDeleteContact, useGetContacts, usePhoneContacts } from './queries'

const contact = (id: string, displayName: string): ImportedContact => ({
  id,
  displayName,
  givenName: displayName,
  familyName: '',
  phoneNumbers: [],
  emailAddresses: [],
})

beforeEach(() => {
  resetBridges()
  clearStores()
  client.clear()
  client.setQueryData(getProfileQueryKey(), { id: 1 })
})

test('a deleted contact leaves the search on the screen, too, unless the phone refuses', async () => {
  await setContacts([contact('1', 'Mia'), contact('2', 'Ann'), contact('3', 'Bob')])
  const useScreen = () => ({ found: useGetContacts('n'), remove: useDeleteContact().mutateAsync })
  const { result } = renderHook(useScreen, { wrapper: TestProviders })
  const names = () => result.current.found.data?.map(({ displayName }) => displayName)
  await waitFor(() => expect(names()).toEqual(['Ann']))

  const write = jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('full'))
  await act(() => expect(result.current.remove('2')).rejects.toThrow('full'))
  expect(screen.getByText('An error occurred')).toBeTruthy()
  expect(names()).toEqual(['Ann'])
  write.mockRestore()

  await act(() => result.current.remove('2'))
  await waitFor(() => expect(names()).toEqual([]))
})

test('whoever has nothing to be shown by is not offered from the address book', async () => {
  addressBook.state.contacts = [contact('1', 'Mia'), contact('2', ' '), contact('3', 'Ann')]
  const { result } = renderHook(usePhoneContacts, { wrapper: TestProviders })
  await waitFor(() => expect(result.current.data?.map(({ id }) => id)).toEqual(['3', '1']))
})

test('who has just been added to the address book is offered when the resident comes back to the app', async () => {
  addressBook.state.contacts = [contact('1', 'Mia')]
  const { result } = renderHook(usePhoneContacts, { wrapper: TestProviders })
  await waitFor(() => expect(result.current.data).toHaveLength(1))
  addressBook.state.contacts = [contact('1', 'Mia'), contact('2', 'Ann')]
  act(() => client.getQueryCache().onFocus())
  await waitFor(() => expect(result.current.data).toHaveLength(2))
})
