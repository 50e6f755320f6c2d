import { createContext, useContext, type PropsWithChildren } from 'react'

interface UploadcareConfig {
  /** Of the project at the upload service that receives the files. */
  publicKey: string
}

const UploadcareContext = createContext<UploadcareConfig | undefined>(undefined)

/** The upload fields inside send their files with this key. */
export const UploadcareProvider = ({ publicKey, children }: PropsWithChildren<UploadcareConfig>) => (
  <UploadcareContext value={{ publicKey }}>{children}</UploadcareContext>
)

export const useUploadcareConfig = () => useContext(UploadcareContext) ?? getBuildConfig()

function getBuildConfig(): UploadcareConfig {
  const publicKey = process.env.EXPO_PUBLIC_UPLOAD_PUBLIC_KEY
  if (!publicKey)
    throw new Error('Put an UploadcareProvider around upload fields, or set EXPO_PUBLIC_UPLOAD_PUBLIC_KEY')
  return { publicKey }
}
