import { useTheme, type ColorByMode } from '@habitra/tokens'
import { createContext, useContext } from 'react'

/** A channel as high as the handle that slides in it, or a line under the handle. */
export type SliderLook = 'channel' | 'line'

type ByState = Record<'enabled' | 'disabled', ColorByMode>

interface Measures {
  /** Of the area that takes touches. */
  height: number
  trackHeight: number
  /** Of the filled part. */
  rangeHeight: number
  borderRadius: number
}

const looks: Record<SliderLook, Measures & Record<'track' | 'range' | 'handle', ByState>> = {
  channel: {
    height: 24,
    trackHeight: 24,
    rangeHeight: 20,
    borderRadius: 0,
    track: { enabled: ['gray100', 'gray700'], disabled: ['gray200', 'black'] },
    range: { enabled: ['gray300', 'gray900'], disabled: ['gray400', 'gray700'] },
    handle: { enabled: ['primary'], disabled: ['gray500', 'gray900'] },
  },
  line: {
    height: 40,
    trackHeight: 4,
    rangeHeight: 4,
    borderRadius: 3,
    track: { enabled: ['gray300', 'gray700'], disabled: ['gray200', 'gray600'] },
    range: { enabled: ['primary'], disabled: ['gray200', 'gray600'] },
    handle: { enabled: ['white'], disabled: ['gray200', 'gray600'] },
  },
}

/** The container decides for all parts in it. */
export const SliderLookContext = createContext<SliderLook>('channel')

export function useSliderLook(disabled = false) {
  const { colorByMode } = useTheme()
  const look = useContext(SliderLookContext)
  const { track, range, handle, ...measures } = looks[look]
  const state = disabled ? 'disabled' : 'enabled'
  return {
    look,
    ...measures,
    trackColor: colorByMode(...track[state]),
    rangeColor: colorByMode(...range[state]),
    handleColor: colorByMode(...handle[state]),
  }
}
