import type { DocumentPicker } from '@habitra/native-ui'

const mockGetDocument = jest.fn()
jest.mock('expo-document-picker', () => ({ getDocumentAsync: mockGetDocument }))

const { documentPicker } = jest.requireActual<{ documentPicker: DocumentPicker }>('./index')

test('several documents come as the phone describes them', async () => {
  const assets = [{ uri: 'file:///1', name: 'lease.pdf', mimeType: 'application/pdf', size: 7 }, { uri: 'file:///2' }]
  mockGetDocument.mockResolvedValue({ canceled: false, assets })
  expect(await documentPicker.pick({ allowMultiSelection: true, type: ['application/pdf'] })).toEqual([
    { uri: 'file:///1', name: 'lease.pdf', type: 'application/pdf', size: 7 },
    { uri: 'file:///2' },
  ])
  expect(mockGetDocument).toHaveBeenCalledWith({ multiple: true, type: ['application/pdf'] })
})

test('who leaves the picker is told from a picker that fails', async () => {
  const isLeft = () => documentPicker.pick({}).catch(documentPicker.isErrorWithCode)
  mockGetDocument.mockResolvedValue({ canceled: true, assets: null })
  expect(await isLeft()).toBe(true)
  mockGetDocument.mockRejectedValue(new Error('Different document picking in progress'))
  expect(await isLeft()).toBe(false)
})
