/*
 * Prepares one image for cropping and reports whether that is under way, done or failed. An image
 * the upload service already has is just measured; another one is imported by its address, and the
 * service is asked for the status until it succeeds, fails or the view has gone.
 */
import { uploadService, useAsyncEffect } from '@habitra/hooks'
import { wait } from '@habitra/utils'
import { useState } from 'react'
import { getUploadcareUrl, isUploadcareFile } from './addresses'
import { getImageSize } from './crop'
import type { ImageMeta, UploadImageItem } from './types'

/**
 * In milliseconds, counted from a reply to the next question.
 */
const TIME_BETWEEN_QUESTIONS = 1000

interface LocalFileState {
  /** With its size, and served by the upload service, which alone can crop it. */
  localFile?: UploadImageItem
  loading: boolean
  failed: boolean
}

/** Gets the first given image ready for cropping: one from another address is copied to the upload service. */
export function useLocalFile(publicKey: string, image: UploadImageItem) {
  const [state, setState] = useState<LocalFileState>({ loading: true, failed: false })
  useAsyncEffect(async (isNeeded) => {
    // Errors thrown on the way end as undefined, the same as an import that failed, and both set
    // `failed`.
    const localFile = await prepare(publicKey, image, isNeeded).catch(() => undefined)
    if (isNeeded()) setState({ localFile, loading: false, failed: !localFile })
  }, [])
  return state
}

type ImportStatus =
  | { status: 'success'; file_id: string; image_info: ImageMeta }
  | { status: 'progress' | 'waiting' | 'unknown' | 'error' }

async function prepare(publicKey: string, image: UploadImageItem, isNeeded: () => boolean) {
  // Keeps the entry's id and crop, unlike the copy made below.
  if (isUploadcareFile(image.url)) return { ...image, meta: await getImageSize(image.url) }
  const fields = { pub_key: publicKey, source_url: image.url }
  const { token } = await uploadService.post<{ token: string }>('/from_url/', fields)
  while (isNeeded()) {
    const reply = await uploadService.get<ImportStatus>('/from_url/status/', { token, pub_key: publicKey })
    if (reply.status === 'success') {
      const { width, height } = reply.image_info
      return { id: reply.file_id, url: getUploadcareUrl(reply.file_id), meta: { width, height } }
    }
    // The remaining statuses, "unknown" among them, lead to another question, with no limit on
    // their number.
    if (reply.status === 'error') break
    await wait(TIME_BETWEEN_QUESTIONS)
  }
  return undefined
}
