import { useEffect } from 'react'
import { language } from '../../bridges/language'
import { restart } from '../../utils/restart'
import { asyncStorageKeys, getStoredText, keyValueStore } from '../../utils/storage'
import { useGetLocalizationDebugFlag } from './useLocalizationDebugFlag'

/** Keeps the app in the language that the developers' switch asks for. Every change restarts the app. */
export function useSetLanguage() {
  const { data: isSpanish, isFetching } = useGetLocalizationDebugFlag()

  useEffect(() => {
    if (!isFetching) void speak(isSpanish ? 'es' : 'en').catch((error) => console.warn('[language]', error))
  }, [isSpanish, isFetching])
}

async function speak(wanted: 'en' | 'es') {
  const [current] = language.tag.split('-')
  // Any other language stays as it is: its texts are the English ones.
  const isOther = (wanted === 'es' ? 'en' : 'es') === current
  const restartedFor = await getStoredText(asyncStorageKeys.restartedForLanguage)
  if (!isOther) {
    if (restartedFor) await keyValueStore.removeItem(asyncStorageKeys.restartedForLanguage)
    return
  }
  // A phone that didn't take the language the first time won't the next time either.
  if (restartedFor === wanted) return
  await keyValueStore.setItem(asyncStorageKeys.restartedForLanguage, wanted)
  language.set(wanted)
  await restart()
}
