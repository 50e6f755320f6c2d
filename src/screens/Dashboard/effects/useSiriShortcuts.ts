import { getPhoneSystem } from '@habitra/utils'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useUnitsQuery } from '../../../hooks/units'
import { useErrorBanner } from '../../../utils/banners'
import { scenesApi } from '../../../utils/scenes'
import { ShortcutServiceBridge } from '../../../utils/shortcuts'
import { common } from '../../../utils/strings'
import type { UnitListEntry } from '../../../utils/units'

/** A scene by its unit; shortcuts made by older versions of the app know the hub instead. */
type Shortcut = Partial<Record<'unitId' | 'sceneId' | 'hubID' | 'sceneID', unknown>>

/** Plays the scene of a shortcut on an iPhone: the one that opened the app, and each that is used from then on. */
export function useSiriShortcuts() {
  const { navigate } = useNavigation()
  const { data: units } = useUnitsQuery()
  const { showError } = useErrorBanner('shortcut')

  const play = useEffectEvent((shortcut: Shortcut, isOpen: () => boolean) => {
    const tappedAt = Date.now()
    readScene(shortcut, units).then(
      (scene) => isOpen() && navigate('ExecuteScene', { ...scene, tappedAt }),
      () => isOpen() && showError(common.localeStrings.error_executing_scene),
    )
  })

  useEffect(() => {
    if (getPhoneSystem() !== 'ios') return
    let isMounted = true
    const take = (shortcut: unknown) => {
      if (isMounted && isRecord(shortcut)) play(shortcut, () => isMounted)
    }
    ShortcutServiceBridge.subscribeToSceneShortcuts(take)
    // Whoever can't be told the shortcut finds the dashboard, as without one.
    ShortcutServiceBridge.getSceneShortcutData().then(take, () => undefined)
    return () => {
      isMounted = false
      ShortcutServiceBridge.removeListener()
    }
  }, [])
}

const isRecord = (data: unknown): data is Shortcut => typeof data === 'object' && data !== null

async function readScene(shortcut: Shortcut, units: UnitListEntry[]) {
  if ('unitId' in shortcut) {
    const [unitId, sceneId] = [Number(shortcut.unitId), Number(shortcut.sceneId)]
    return { unitId, scene: await scenesApi.getSceneByUnitAndSceneId({ unitId, sceneId }) }
  }
  const [hubId, sceneId] = [Number(shortcut.hubID), Number(shortcut.sceneID)]
  const scene = await scenesApi.getSceneByHubAndSceneId({ hubId, sceneId })
  return { unitId: units.find(({ hub_id }) => hub_id === hubId)?.id, scene }
}
