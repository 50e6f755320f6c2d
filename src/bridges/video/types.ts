import type { ReactNode } from 'react'

/**
 * Plays a film with sound as soon as it can, with the player's own controls and the whole picture in sight, as large as the
 * place it stands in.
 */
export type VideoView = (props: VideoProps) => ReactNode

export interface VideoProps {
  url: string
  /** For screen readers. */
  label: string
  paused: boolean
  /** The film cannot be played, or not any further. */
  onError: () => void
}
