import { createDrawing } from '@habitra/icons'

/** A drawing of several pieces, each a path or made by one of the helpers below. */
export const draw = (...pieces: string[]) => createDrawing(pieces.join(''))

/** With its corners a little round, as all of the set have them. */
export const box = (x: number, y: number, width: number, height: number, radius = 8) => {
  const corner = `a${radius} ${radius} 0 0 1 `
  const [across, down] = [width - 2 * radius, height - 2 * radius]
  return `M${x + radius} ${y}h${across}${corner}${radius} ${radius}v${down}${corner}${-radius} ${radius}h${-across}${corner}${-radius} ${-radius}v${-down}${corner}${radius} ${-radius}z`
}

/** A circle around its centre. */
export const ring = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0z`

/** Half as wide again as a line. */
export const dot = (x: number, y: number) => `M${x - 4} ${y}h8M${x} ${y - 4}v8`

/** Hangs with its tip at this place. */
export const drop = (x: number, y: number) => `M${x} ${y}q-20 22 -20 36a20 20 0 0 0 40 0q0 -14 -20 -36z`

/** Stands with its foot at this place. */
export const flame = (x: number, y: number) =>
  `M${x} ${y}a32 32 0 0 1 -32 -32q0 -14 12 -26 6 10 12 8 -2 -20 12 -34q28 28 28 52a32 32 0 0 1 -32 32z`

/** Full and tied; the middle of its neck is at this place. */
export const bag = (x: number, y: number) =>
  `M${x - 16} ${y}q-44 28 -44 72a20 20 0 0 0 20 20h80a20 20 0 0 0 20 -20q0 -44 -44 -72zM${x - 16} ${y}l-12 -24h56l-12 24`

/** Head and shoulders; the head's centre is at this place. */
export const person = (x: number, y: number) => `${ring(x, y, 28)}M${x - 48} ${y + 100}a48 48 0 0 1 96 0`

export const snowflake = (x: number, y: number) =>
  `M${x} ${y - 44}v88M${x - 38} ${y - 22}l76 44M${x - 38} ${y + 22}l76 -44`
