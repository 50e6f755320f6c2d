import type { ComponentType, PropsWithChildren, ReactNode, RefObject } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

interface ModalState {
  opacity: number
  /** How far the content stands below its place. */
  translateY: number
}

/** Shows its children above everything. */
export interface ModalProps {
  visible: boolean
  children?: ReactNode
  onBackdropPress?: () => void
  /** The phone's back button. */
  onBackButtonPress?: () => void
  backdropOpacity?: number
  backgroundColor?: string
  avoidKeyboard?: boolean
  /** Played forwards on entry and backwards on exit. */
  animation?: { from: ModalState; to: ModalState }
  style?: StyleProp<ViewStyle>
  testID?: string
  /** What a screen reader calls the layer: a text, or the ids of those that name and describe it. */
  'aria-label'?: string
  'aria-labelledby'?: string
  'aria-describedby'?: string
}

/** How far an overlay stands from its place, along the view beside it and away from it. */
interface PortalOffset {
  skidding: number
  distance: number
}

/** An overlay beside another view, in the browser. */
export interface PositionAwarePortalProps {
  targetRef: RefObject<unknown>
  visible: boolean
  onClose: () => void
  placement?: string
  /** A function learns on which side the overlay came to stand. */
  offset?: PortalOffset | ((placement: string) => PortalOffset)
  /** Whether the overlay may change sides where there is no room. */
  flip?: boolean
  /** Whether a click outside is taken before other views get it. */
  captureEvent?: boolean
  backdrop?: boolean
  backdropStyle?: StyleProp<ViewStyle>
  scrollLockOnVisible?: boolean
  children?: ReactNode
}

export interface Navigator {
  navigate: (route: string, params?: object) => void
}

export interface PickedDocument {
  uri: string
  type?: string | null
  name?: string | null
  size?: number | null
}

export interface DocumentPicker {
  pick: (options: { allowMultiSelection?: boolean; type?: string[] }) => Promise<PickedDocument[]>
  /** Whether the picker itself reports how it ended, such as by the resident leaving it. */
  isErrorWithCode: (error: unknown) => boolean
  errorCodes: Record<string, string>
  types: Record<'csv' | 'doc' | 'docx' | 'pdf' | 'ppt' | 'pptx' | 'plainText' | 'xls' | 'xlsx', string>
}

export interface ImagePickerOptions {
  mediaType: 'photo'
  cameraType?: 'front' | 'back'
  includeBase64?: boolean
  includeExtra?: false
  /** From 0 to 1, which leaves a photo as it is. */
  quality?: number
  /** In pixels. A larger photo is scaled down and keeps its proportions. */
  maxWidth?: number
  maxHeight?: number
  saveToPhotos?: false
  /** Any number when absent. */
  selectionLimit?: number
}

export interface PickedImage {
  uri: string
  /** Of its content, such as "image/jpeg". */
  type?: string
  fileName?: string
  fileSize?: number
  width?: number
  height?: number
  base64?: string
}

export interface PickedImages {
  didCancel?: boolean
  errorCode?: string
  errorMessage?: string
  assets?: PickedImage[]
}

/** A failure is an answer, too: neither operation rejects. */
export interface ImagePicker {
  launchCamera: (options: ImagePickerOptions) => Promise<PickedImages>
  launchImageLibrary: (options: ImagePickerOptions) => Promise<PickedImages>
}

/** What differs between phones and browser and comes from the app. An absent member: there is none here. */
export interface PlatformContextValue {
  components: {
    Modal?: ComponentType<ModalProps>
    PositionAwarePortal?: ComponentType<PositionAwarePortalProps>
    /** Keeps the keyboard's focus inside its children. */
    FocusLock?: ComponentType<PropsWithChildren>
    /** Moves the keyboard's focus into its children when they show. */
    AutoFocusInside?: ComponentType<PropsWithChildren>
  }
  hooks: { useNavigation?: () => Navigator }
  modules: { DocumentPicker?: DocumentPicker; ImagePicker?: ImagePicker }
}
