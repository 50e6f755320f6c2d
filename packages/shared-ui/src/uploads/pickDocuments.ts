import type { PickedAsset } from '@habitra/hooks'
import type { DocumentPicker } from '../Platform'

export interface FileSelection {
  multiple: boolean
  accept?: readonly string[]
}

/** Nothing when the resident leaves the phone's picker. */
export async function pickDocuments(
  picker: DocumentPicker,
  { multiple, accept }: FileSelection,
): Promise<PickedAsset[] | undefined> {
  try {
    const type = accept && getPickerTypes(picker, accept)
    const documents = await picker.pick({ allowMultiSelection: multiple, type })
    return documents.map(({ uri, type, name, size }) => ({
      uri,
      type: type ?? '',
      fileName: name ?? '',
      fileSize: size ?? 0,
    }))
  } catch (error) {
    if (picker.isErrorWithCode(error)) return undefined
    throw error
  }
}

const kinds: Partial<Record<string, keyof DocumentPicker['types']>> = {
  '.csv': 'csv',
  '.doc': 'doc',
  '.docx': 'docx',
  '.pdf': 'pdf',
  '.ppt': 'ppt',
  '.pptx': 'pptx',
  '.txt': 'plainText',
  '.xls': 'xls',
  '.xlsx': 'xlsx',
}

/** An extension that the picker doesn't know leaves it open for all files; what is chosen is looked at afterwards. */
function getPickerTypes({ types }: DocumentPicker, accept: readonly string[]) {
  const found = accept.flatMap((entry) => {
    const kind = kinds[entry.toLowerCase()]
    return kind ? types[kind] : entry.includes('/') ? entry : []
  })
  return found.length === accept.length ? found : undefined
}
