import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView as Player } from 'expo-video'
import { createElement, useEffect } from 'react'
import type { VideoView } from './types'

// While it plays with sound the library takes the phone's film sound, which the silent switch leaves on.
export const Video: VideoView = ({ url, label, paused, onError }) => {
  const player = useVideoPlayer(url)
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError()
  })
  useEffect(() => {
    if (paused) player.pause()
    else player.play()
  }, [player, paused])
  const look = { nativeControls: true, contentFit: 'contain', style: { flex: 1 } } as const
  // The library's view knows only the older name.
  return createElement(Player, { player, accessibilityLabel: label, ...look })
}
