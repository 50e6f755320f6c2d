import { useOwnTexts } from '../kitTexts'
import { defaultMaxSize } from './checks'
import type { UploadErrorCategory, UploadKind } from './types'

/** `megabytes`, `types`: as they are shown. `multiple`: whether the field takes several. */
const english = {
  error: 'Error',
  failed: 'Something went wrong. Please try again',
  invalid: 'Invalid file type. Please try again',
  tooLarge: {
    file: (megabytes: string) => `File is too large. Max size is ${megabytes} MB`,
    image: (megabytes: string) => `Image is too large. Max size is ${megabytes} MB`,
  },
  tooMany: {
    file: "You've reached the maximum amount of files",
    image: "You've reached the maximum amount of images",
  },
}

const spanish: typeof english = {
  error: 'Error',
  failed: 'Algo salió mal. Inténtalo de nuevo',
  invalid: 'Este tipo de archivo no sirve. Prueba con otro',
  tooLarge: {
    file: (megabytes) => `El archivo es demasiado grande. El tamaño máximo es de ${megabytes} MB`,
    image: (megabytes) => `La imagen es demasiado grande. El tamaño máximo es de ${megabytes} MB`,
  },
  tooMany: {
    file: 'Ya no puedes agregar más archivos',
    image: 'Ya no puedes agregar más imágenes',
  },
}

/** What the upload fields say. */
export const useUploadTexts = () => useOwnTexts(english, spanish)

interface UploadError {
  type: UploadKind
  category: UploadErrorCategory
  /** In kilobytes of 1024 bytes. */
  maxSize?: number
}

export function getErrorMessage({ type, category, maxSize = defaultMaxSize }: UploadError, texts = english) {
  const messages: Record<UploadErrorCategory, string> = {
    tooLarge: texts.tooLarge[type](String(maxSize / 1024)),
    invalid: texts.invalid,
    tooMany: texts.tooMany[type],
    default: texts.failed,
  }
  return messages[category]
}
