export {
  NativePlatformProvider,
  useAutoFocusInsideComponent,
  useDocumentPickerModule,
  useFocusLockComponent,
  useImagePickerModule,
  useModalComponent,
  useNavigationHook,
  usePlatformContext,
  usePositionAwarePortalComponent,
} from './PlatformContext'
export type * from './types'
