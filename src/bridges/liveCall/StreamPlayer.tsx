import { useEffect, useRef } from 'react'

interface StreamPlayerProps {
  stream: MediaStream
  label: string
  muted: boolean
  /** "cover" cuts off what doesn't fit. */
  objectFit: 'contain' | 'cover'
}

/** Plays in a browser what the other side of a call sends. */
export function StreamPlayer({ stream, label, muted, objectFit }: StreamPlayerProps) {
  const ref = useRef<HTMLVideoElement>(null)
  useEffect(() => {
    if (ref.current) ref.current.srcObject = stream
  }, [stream])
  return (
    <video
      ref={ref}
      aria-label={label}
      autoPlay
      playsInline
      muted={muted}
      style={{ width: '100%', height: '100%', objectFit }}
    />
  )
}
