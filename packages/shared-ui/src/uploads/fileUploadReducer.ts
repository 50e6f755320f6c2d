import { otherwise } from '@habitra/utils'

export interface FileUploadState {
  /** "error" while there is a message to show. */
  status: 'idle' | 'uploading' | 'error'
  error?: string
}

export const initialState: FileUploadState = { status: 'idle' }

type FileUploadAction =
  | { type: 'setStatus'; payload: FileUploadState['status'] }
  | { type: 'setError'; payload: string }
  | { type: 'dismissError' }
  /** Leaves the message of another upload, which failed meanwhile. */
  | { type: 'endUpload' }

export function fileUploadReducer(state: FileUploadState, action: FileUploadAction): FileUploadState {
  switch (action.type) {
    case 'setStatus':
      return { ...state, status: action.payload }
    case 'setError':
      return { status: 'error', error: action.payload }
    case 'dismissError':
      return initialState
    case 'endUpload':
      return state.status === 'error' ? state : { ...state, status: 'idle' }
    default:
      return otherwise(action, state)
  }
}
