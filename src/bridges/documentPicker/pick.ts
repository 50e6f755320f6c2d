import type { DocumentPicker } from '@habitra/native-ui'
import { getDocumentAsync } from 'expo-document-picker'

/** Nothing when the resident leaves the picker. */
export async function pickDocuments({ allowMultiSelection, type }: Parameters<DocumentPicker['pick']>[0]) {
  const { assets } = await getDocumentAsync({ multiple: allowMultiSelection, type })
  return assets?.map(({ uri, mimeType, name, size }) => ({ uri, type: mimeType, name, size }))
}
