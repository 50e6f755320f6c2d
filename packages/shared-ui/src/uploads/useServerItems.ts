import { isEqual } from '@habitra/utils'
import { useState } from 'react'
import { getStoredName } from './addresses'
import { createItemId } from './createItemId'
import type { UploadFileItem, UploadImageItem } from './types'

/** The entries of a file field, at first made from the stored addresses. */
export const useServerFiles = (urls: readonly string[] = []) =>
  useState<UploadFileItem[]>(() => urls.map((url) => ({ id: createItemId(), name: getStoredName(url), url })))

/** The entries of an image field. They follow the stored addresses: one that was there before keeps its id. */
export function useServerImages(urls: readonly string[] = []) {
  const [images, setImages] = useState<UploadImageItem[]>(() => urls.map((url) => ({ id: createItemId(), url })))
  const [followed, setFollowed] = useState(urls)
  if (!isEqual(urls, followed)) {
    const ids = new Map(images.map(({ url, id }) => [url, id]))
    setFollowed(urls)
    setImages(urls.map((url) => ({ id: ids.get(url) ?? createItemId(), url })))
  }
  return [images, setImages] as const
}
