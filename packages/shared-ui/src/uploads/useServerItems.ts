import { isEqual } from '@habitra/utils'
import { useState } from 'react'
import { getStoredName } from './addresses'
import { createItemId } from './createItemId'
import { getImageSrc } from './crop'
import type { UploadFileItem, UploadImageItem } from './types'

/** The entries of a file field, at first made from the stored addresses. */
export const useServerFiles = (urls: readonly string[] = []) =>
  useState<UploadFileItem[]>(() => urls.map((url) => ({ id: createItemId(), name: getStoredName(url), url })))

/** The entries of an image field. They follow the stored addresses: one that was there before stays as it was. */
export function useServerImages(urls: readonly string[] = []) {
  const [images, setImages] = useState<UploadImageItem[]>(() => urls.map((url) => ({ id: createItemId(), url })))
  const [followed, setFollowed] = useState(urls)
  if (!isEqual(urls, followed)) {
    // A cropped image is stored by the address of its crop. With the whole image at hand, the resident can crop it anew.
    const known = new Map(images.map((image) => [getImageSrc(image), image]))
    setFollowed(urls)
    setImages(urls.map((url) => known.get(url) ?? { id: createItemId(), url }))
  }
  return [images, setImages] as const
}
