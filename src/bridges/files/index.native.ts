import { Platform } from 'react-native'
import blobUtil from 'react-native-blob-util'
import { permissions } from '../permissions'
import type { Files } from './types'

const { fs, MediaCollection } = blobUtil

export const files: Files = {
  // An iPhone shows the app's documents in Files. Android has a folder for what was downloaded.
  saveText: (name, text) =>
    Platform.OS === 'android' ? download(name, text) : write(`${fs.dirs.DocumentDir}/${name}`, text),
}

async function download(name: string, text: string) {
  // Up to Android 9 that folder takes nothing without it. A refusal shows when nothing can be copied.
  if (Number(Platform.Version) < 29) await permissions.request('android.permission.WRITE_EXTERNAL_STORAGE')
  const path = `${fs.dirs.CacheDir}/${name}`
  await write(path, text)
  try {
    await MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType: 'text/plain' }, 'Download', path)
  } finally {
    // Nobody would look for secrets there.
    await fs.unlink(path)
  }
}

async function write(path: string, text: string) {
  await fs.writeFile(path, text, 'utf8')
}
