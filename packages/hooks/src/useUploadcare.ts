import { useState } from 'react'
import { uploadService } from './uploadService'

/** A file that was picked on a phone. */
export interface PickedAsset {
  uri: string
  /** Of its content, such as "image/jpeg". */
  type?: string
  fileName?: string
  /** In bytes. */
  fileSize?: number
}

export interface UploadcareFileInfo {
  uuid: string
  name: string
  /** In pixels, of images only. */
  width?: number
  height?: number
}

/** Sends files to the upload service. A batch resolves in the order of its files, and fails with the first that does. */
export function useUploadcare(publicKey: string) {
  const [batches, setBatches] = useState(0)
  const uploadFiles = (files: readonly (File | PickedAsset)[]) => {
    setBatches((count) => count + 1)
    return uploadAll(files, publicKey).finally(() => setBatches((count) => count - 1))
  }
  return { uploading: batches > 0, uploadFiles }
}

async function uploadAll(files: readonly (File | PickedAsset)[], publicKey: string) {
  const ids = await Promise.all(files.map((file) => upload(file, publicKey)))
  return Promise.all(ids.map((id) => readInfo(id, publicKey)))
}

async function upload(file: File | PickedAsset, publicKey: string) {
  // Android sends no file whose type is unknown.
  const type = file.type || 'application/octet-stream'
  const { file: id } = await uploadService.post<{ file: string }>('/base/', {
    UPLOADCARE_PUB_KEY: publicKey,
    content_type: type,
    file: 'uri' in file ? { uri: file.uri, type, name: file.fileName || 'file' } : file,
  })
  return id
}

interface FileInfo {
  file_id: string
  filename: string
  image_info?: { width: number; height: number }
}

async function readInfo(id: string, publicKey: string): Promise<UploadcareFileInfo> {
  const info = await uploadService.get<FileInfo>('/info/', { file_id: id, pub_key: publicKey })
  const { width, height } = info.image_info ?? {}
  return { uuid: info.file_id, name: info.filename, width, height }
}
