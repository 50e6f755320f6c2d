import { useBrowserListener, useWebEvent } from '@habitra/hooks'
import { useRef, useState } from 'react'
import type { View } from 'react-native'
import { getIsValidFiletype, isTooLarge } from './checks'
import type { UploadErrorCategory, UploadKind } from './types'

interface DroppableViewOptions {
  multiple?: boolean
  /** All types when absent. */
  accept?: readonly string[]
  /** In kilobytes of 1024 bytes. */
  maxSize: number
  type: UploadKind
  disabled?: boolean
  onChange: (files: File[]) => void
  onError: (type: UploadKind, category: UploadErrorCategory) => void
}

/** In the browser, a view that takes files which are dropped on it. */
export function useDroppableView(options: DroppableViewOptions) {
  const { multiple, accept, maxSize, type, disabled, onChange, onError } = options
  const viewRef = useRef<View>(null)
  const [isOver, setIsOver] = useState(false)

  useWebEvent(viewRef, 'dragstart', (event) => event.preventDefault())
  useWebEvent(viewRef, 'dragenter', () => setIsOver(true))
  useWebEvent(viewRef, 'dragover', (event) => {
    if (!disabled) event.preventDefault()
  })
  useWebEvent(viewRef, 'dragleave', ({ target, relatedTarget }) => {
    if (hasLeft(viewRef.current, target, relatedTarget)) setIsOver(false)
  })
  useWebEvent(viewRef, 'drop', (event) => {
    event.preventDefault()
    setIsOver(false)
    const files = [...(event.dataTransfer?.files ?? [])]
    if (disabled || !files.length) return
    if (files.some((file) => isTooLarge(file, maxSize))) onError(type, 'tooLarge')
    else if (!getIsValidFiletype({ files, accept })) onError(type, 'invalid')
    else onChange(multiple ? files : files.slice(0, 1))
  })
  useDropsElsewhere()
  return { viewRef, isDraggingOver: isOver && !disabled }
}

/** Going from one view inside to another, the drag leaves the first; not every browser says where it goes. */
function hasLeft(view: unknown, from: EventTarget | null, to: EventTarget | null) {
  if (!(view instanceof Node) || !(from instanceof Element)) return false
  // A quick pass may leave from a view inside.
  return to instanceof Node ? !view.contains(to) : from === view || !view.contains(from)
}

/** For a file that is dropped beside the field, the browser would leave the app with all that was typed. */
function useDropsElsewhere() {
  const ignore = (event: DragEvent) => {
    if (event.defaultPrevented || !event.dataTransfer?.types.includes('Files')) return
    event.preventDefault()
    event.dataTransfer.dropEffect = 'none'
  }
  useBrowserListener(() => window, 'dragover', ignore)
  useBrowserListener(() => window, 'drop', ignore)
}
