/*
 * Draws nothing, so that shared fields can include the chooser on phones.
 */
import type { GeneralUploadInputComponent } from './types'

export const GeneralUploadInput: GeneralUploadInputComponent = () => null
