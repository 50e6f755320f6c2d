import type { ComponentType, RefObject } from 'react'

export interface GeneralUploadInputProps {
  /** Takes the browser's own chooser, which a click on it opens. */
  hiddenInput: RefObject<HTMLInputElement | null>
  onChange: (files: File[]) => void
  multiple?: boolean
  /** The camera that a phone's browser opens in place of its files. */
  capture?: 'user' | 'environment'
  accept?: string | readonly string[]
}

/** The browser's file chooser, which shows nothing of itself. Phones have none. */
export type GeneralUploadInputComponent = ComponentType<GeneralUploadInputProps>
