import type { DocumentPicker } from '@habitra/native-ui'

/** The resident has left the picker without a choice. */
const cancelled = new Error('No document chosen')

/** The phone's files. */
export const documentPicker: DocumentPicker = {
  pick: async (options) => {
    // Its code isn't part of the first script: it loads with the first document.
    const { pickDocuments } = await import('./pick')
    const documents = await pickDocuments(options)
    if (!documents) throw cancelled
    return documents
  },
  isErrorWithCode: (error) => error === cancelled,
  errorCodes: { OPERATION_CANCELED: cancelled.message },
  types: {
    csv: 'text/csv',
    doc: 'application/msword',
    docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
    pdf: 'application/pdf',
    ppt: 'application/vnd.ms-powerpoint',
    pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
    plainText: 'text/plain',
    xls: 'application/vnd.ms-excel',
    xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  },
}
