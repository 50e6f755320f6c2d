import type { GeneralUploadInputComponent } from './types'

export const GeneralUploadInput: GeneralUploadInputComponent = ({
  hiddenInput,
  onChange,
  multiple = false,
  capture,
  accept,
}) => (
  <input
    ref={hiddenInput}
    type="file"
    hidden
    multiple={multiple}
    capture={capture}
    accept={typeof accept === 'string' ? accept : accept?.join(',')}
    onChange={({ target }) => {
      const files = [...(target.files ?? [])]
      // Or the browser would say nothing when the same file is chosen again, as after a failure.
      target.value = ''
      if (files.length) onChange(multiple ? files : files.slice(0, 1))
    }}
  />
)
