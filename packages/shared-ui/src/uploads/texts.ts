/*
 * Holds the words of the upload fields in English and Spanish and builds their error messages.
 * Both languages share one shape, taken from the English object, so components can read any entry
 * without knowing the language. useUploadTexts hands the pair to useOwnTexts, and its result can
 * be passed on to getErrorMessage, which falls back to English without it.
 */
import { useOwnTexts } from '../kitTexts'
import { defaultMaxSize } from './checks'
import type { UploadErrorCategory, UploadKind } from './types'

/** Functions of `multiple`: whether the field takes several. */
const english = {
  // Without the return type `string`, the type would be the two English phrases themselves, and
  // the Spanish object, typed after this one, couldn't hold other words.
  addFile: (multiple: boolean): string => (multiple ? 'ADD FILES' : 'ADD FILE'),
  areYouSure: 'Are you sure?',
  browse: 'browse',
  browseToAdd: { file: 'Browse to add files', image: 'Browse to add images' },
  chooseImage: (multiple: boolean): string => (multiple ? 'Choose images' : 'Choose image'),
  dragFile: (multiple: boolean): string => (multiple ? 'Drag your files here' : 'Drag your file here'),
  dropFile: (multiple: boolean): string => (multiple ? 'Drop your files here' : 'Drop your file here'),
  error: 'Error',
  failed: 'Something went wrong. Please try again',
  fileTypes: 'File Types:',
  invalid: 'Invalid file type. Please try again',
  maxFileSize: 'Max File Size:',
  noFile: (multiple: boolean): string => (multiple ? 'No files added' : 'No file added'),
  or: 'or',
  // English needs no plural here, but the parameter has to stay: the Spanish entry uses it, and
  // its type comes from this one.
  orDragAndDrop: (_multiple: boolean): string => 'OR DRAG AND DROP HERE',
  remove: 'Remove',
  removeNamed: (name: string) => `Remove ${name}`,
  takePhoto: (multiple: boolean): string => (multiple ? 'take photos' : 'take photo'),
  tooLarge: {
    // Takes the number as text, already converted from kilobytes by getErrorMessage.
    file: (megabytes: string) => `File is too large. Max size is ${megabytes} MB`,
    image: (megabytes: string) => `Image is too large. Max size is ${megabytes} MB`,
  },
  tooMany: {
    file: "You've reached the maximum amount of files",
    image: "You've reached the maximum amount of images",
  },
  uploading: 'Uploading',
}

/**
 * A key added to the English texts must be added here too, or the type check fails. The parameters
 * get their types from there.
 */
const spanish: typeof english = {
  addFile: (multiple) => (multiple ? 'AGREGAR ARCHIVOS' : 'AGREGAR ARCHIVO'),
  areYouSure: '¿Seguro?',
  browse: 'busca',
  browseToAdd: { file: 'Buscar archivos', image: 'Buscar imágenes' },
  chooseImage: (multiple) => (multiple ? 'Elegir imágenes' : 'Elegir imagen'),
  dragFile: (multiple) => (multiple ? 'Arrastra tus archivos aquí' : 'Arrastra tu archivo aquí'),
  dropFile: (multiple) => (multiple ? 'Suelta tus archivos aquí' : 'Suelta tu archivo aquí'),
  error: 'Error',
  failed: 'Algo salió mal. Inténtalo de nuevo',
  fileTypes: 'Tipos de archivo:',
  invalid: 'Tipo de archivo no válido. Inténtalo de nuevo',
  maxFileSize: 'Tamaño máximo:',
  noFile: (multiple) => (multiple ? 'No hay archivos' : 'No hay ningún archivo'),
  or: 'o',
  orDragAndDrop: (multiple) => (multiple ? 'O ARRÁSTRALOS AQUÍ' : 'O ARRÁSTRALO AQUÍ'),
  remove: 'Quitar',
  removeNamed: (name) => `Quitar ${name}`,
  takePhoto: (multiple) => (multiple ? 'tomar fotos' : 'tomar una foto'),
  tooLarge: {
    file: (megabytes) => `El archivo es demasiado grande. El tamaño máximo es de ${megabytes} MB`,
    // Article and noun change together ("El archivo", "La imagen"), so file and image have whole
    // sentences of their own.
    image: (megabytes) => `La imagen es demasiado grande. El tamaño máximo es de ${megabytes} MB`,
  },
  tooMany: {
    file: 'Ya no puedes agregar más archivos',
    image: 'Ya no puedes agregar más imágenes',
  },
  uploading: 'Subiendo',
}

/** What the upload fields say. */
export const useUploadTexts = () => useOwnTexts(english, spanish)

/**
 * The kind changes the words for `tooLarge` and `tooMany`; the other two categories read the same
 * for files and images. The limit matters for `tooLarge` alone.
 */
interface UploadError {
  type: UploadKind
  category: UploadErrorCategory
  /** In kilobytes of 1024 bytes. */
  maxSize?: number
}

export function getErrorMessage({ type, category, maxSize = defaultMaxSize }: UploadError, texts = english) {
  // The record must name every category, so a new one can't be forgotten. Dividing by 1024 turns
  // kilobytes into megabytes without rounding: 15360 gives "15", 10000 gives "9.765625".
  const messages: Record<UploadErrorCategory, string> = {
    tooLarge: texts.tooLarge[type](String(maxSize / 1024)),
    invalid: texts.invalid,
    tooMany: texts.tooMany[type],
    default: texts.failed,
  }
  return messages[category]
}
