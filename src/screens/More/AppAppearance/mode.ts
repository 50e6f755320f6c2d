import {
  asyncStorageKeys,
  getStoredText,
  keyValueStore,
  useChangeStored,
  useStored,
  type Stored,
} from '../../../utils/storage'

/** The app's colours: the phone's own, or always the same. */
export type AppearanceMode = 'auto' | 'light' | 'dark'

async function getMode(): Promise<AppearanceMode> {
  const text = await getStoredText(asyncStorageKeys.darkMode)
  return text === 'dark' || text === 'light' ? text : 'auto'
}

/** Stored as plain text, which the theme reads when the app starts. */
const storedMode: Stored<AppearanceMode> = {
  name: 'darkMode',
  store: {
    get: getMode,
    update: async (change) => {
      const mode = change(await getMode())
      if (mode === 'auto') await keyValueStore.removeItem(asyncStorageKeys.darkMode)
      else await keyValueStore.setItem(asyncStorageKeys.darkMode, mode)
      return mode
    },
  },
}

export const useMode = () => useStored(storedMode).data

export function useSetMode() {
  const { mutateAsync } = useChangeStored(storedMode)
  return (mode: AppearanceMode) => mutateAsync(() => mode)
}
