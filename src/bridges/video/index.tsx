import { useEffect, useRef } from 'react'
import type { VideoView } from './types'

export const Video: VideoView = ({ url, label, paused, onError }) => {
  const ref = useRef<HTMLVideoElement>(null)
  useEffect(() => {
    const player = ref.current
    if (paused) player?.pause()
    // A browser that lets nothing start by itself shows its start button; what cannot be played is told by `onError`.
    else player?.play().catch(() => undefined)
  }, [paused])
  return (
    <video
      ref={ref}
      src={url}
      aria-label={label}
      controls
      playsInline
      onError={onError}
      style={{ width: '100%', height: '100%', objectFit: 'contain', ...roomForRing }}
    />
  )
}

/** It fills the screen, and the picture would cover the keyboard's ring. */
const roomForRing = { boxSizing: 'border-box', padding: 2, outlineColor: 'white', outlineOffset: -2 } as const
