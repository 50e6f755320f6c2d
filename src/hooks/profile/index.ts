export { messages, useBiometricMessage } from './biometricMessages'
export { useGetInitials, useGetUserEmail, useGetUserFullName, useGetUserInitials } from './names'
export { onChangePassword } from './onChangePassword'
export { useUserNeedsToAcceptTos } from './useUserNeedsToAcceptTos'
