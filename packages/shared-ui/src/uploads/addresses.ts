import { uploadHosts } from '@habitra/utils'

const parse = (url: string) => {
  try {
    return new URL(url)
  } catch {
    return undefined // No absolute address.
  }
}

/** Whether the upload service serves what is at this address, from its own host or one below. */
export function isUploadcareFile(url: string) {
  const host = parse(url)?.host
  const own = parse(uploadHosts.cdn)?.host
  return !!host && !!own && (host === own || host.endsWith(`.${own}`))
}

/** Where the upload service serves a stored file; with its name, which is then what a download is called. */
export const getUploadcareUrl = (uuid: string, name = '') => `${uploadHosts.cdn}/${uuid}/${encodeURIComponent(name)}`

/** The last piece of the address's path, as it is written there. */
export function getFileMeta(url: string) {
  const path = parse(url)?.pathname ?? url
  const filename = path.slice(path.lastIndexOf('/') + 1)
  const dot = filename.lastIndexOf('.')
  return dot < 0
    ? { filename, basename: filename, extension: '' }
    : { filename, basename: filename.slice(0, dot), extension: filename.slice(dot + 1) }
}

/** What a list calls the stored file: by its name, else by its id. */
export function getStoredName(url: string) {
  const written = getFileMeta(url).filename || getFileMeta(url.replace(/\/+$/, '')).filename
  try {
    return decodeURIComponent(written)
  } catch {
    return written // A name with a lone "%", from elsewhere.
  }
}
