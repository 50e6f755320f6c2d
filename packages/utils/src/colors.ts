import { ColorRegex } from './patterns'

/** Whole numbers from 0 to 255. */
export type RGB = { r: number; g: number; b: number }

/** Hue in degrees, the others in percent. */
export type HSL = { h: number; s: number; l: number }

/** Hue in degrees, the others in percent. */
export type HSV = { h: number; s: number; v: number }

type Channels = readonly [red: number, green: number, blue: number]

export type ShadowStyle = {
  shadowOffset: { width: number; height: number }
  shadowRadius: number
  shadowColor: string
  shadowOpacity: number
}

const toRgb = ([red, green, blue]: Channels): RGB => ({
  r: Math.round(red * 255),
  g: Math.round(green * 255),
  b: Math.round(blue * 255),
})

const double = (digits: string) => digits.replace(/./g, '$&$&')

export const isValidHex = (text: string): boolean => ColorRegex.test(text)

export function hexToRgbObject(hex: string): RGB {
  const digits = hex.slice(1)
  const color = parseInt(digits.length === 3 ? double(digits) : digits, 16)
  return { r: (color >> 16) & 255, g: (color >> 8) & 255, b: color & 255 }
}

const toRgbText = ({ r, g, b }: RGB) => `rgb(${r}, ${g}, ${b})`

export const hexToRgb = (hex: string): string => toRgbText(hexToRgbObject(hex))

export function hexToRgba(hex: string, opacity: number): string {
  const { r, g, b } = hexToRgbObject(hex)
  return `rgba(${r}, ${g}, ${b}, ${opacity})`
}

export const rgbToHex = ({ r, g, b }: RGB): string => `#${((1 << 24) + (r << 16) + (g << 8) + b).toString(16).slice(1)}`

export function hslToRgbObject({ h, s, l }: HSL): RGB {
  const lightness = l / 100
  const chroma = (1 - Math.abs(2 * lightness - 1)) * (s / 100)
  const middle = chroma * (1 - Math.abs(((h / 60) % 2) - 1))
  const rest = lightness - chroma / 2
  const sectors: Channels[] = [
    [chroma, middle, 0],
    [middle, chroma, 0],
    [0, chroma, middle],
    [0, middle, chroma],
    [middle, 0, chroma],
    [chroma, 0, middle],
  ]
  const [red, green, blue] = sectors[Math.floor(h / 60)] ?? [0, 0, 0]
  return toRgb([red + rest, green + rest, blue + rest])
}

/** Without blanks after the commas. */
export function hslToRgb(color: HSL): string {
  const { r, g, b } = hslToRgbObject(color)
  return `rgb(${r},${g},${b})`
}

const limit = (value: number, highest: number) => Math.min(Math.max(value, 0), highest)

export function hsvToRgbObject({ h, s, v }: HSV): RGB {
  const saturation = limit(s, 100) / 100
  const value = limit(v, 100) / 100
  const turn = (limit(h, 360) % 360) / 60
  const sector = Math.floor(turn)
  const into = turn - sector
  const low = value * (1 - saturation)
  const falling = value * (1 - saturation * into)
  const rising = value * (1 - saturation * (1 - into))
  const sectors: Channels[] = [
    [value, rising, low],
    [falling, value, low],
    [low, value, rising],
    [low, falling, value],
    [rising, low, value],
    [value, low, falling],
  ]
  return toRgb(sectors[sector] ?? [0, 0, 0])
}

/** Without blanks after the commas. */
export function hsvToRgb(color: HSV): string {
  const { r, g, b } = hsvToRgbObject(color)
  return `rgb(${r},${g},${b})`
}

const toTwoDecimals = (value: number) => Math.round(value * 100) / 100

export function rgbToHsvObject({ r, g, b }: RGB): HSV {
  const value = Math.max(r, g, b)
  const range = value - Math.min(r, g, b)
  const hue = () => {
    if (range === 0) return 0
    if (value === r) return (g - b) / range
    if (value === g) return 2 + (b - r) / range
    return 4 + (r - g) / range
  }
  return {
    h: Math.round(((hue() + 6) % 6) * 60),
    s: value === 0 ? 0 : toTwoDecimals((range / value) * 100),
    v: toTwoDecimals((value / 255) * 100),
  }
}

/** Darker by the amount in the mode "dark", lighter in any other; a channel of 0 stays 0. */
export function colorBrightness(color: string, mode: string, amount = 0): string {
  const digits = color.replace(/[^\da-f]/gi, '')
  const { r, g, b } = hexToRgbObject(`#${digits.length < 6 ? digits.slice(0, 3) : digits.slice(0, 6)}`)
  const change = (channel: number) => Math.round(limit(channel * (mode === 'dark' ? 1 - amount : 1 + amount), 255))
  return rgbToHex({ r: change(r), g: change(g), b: change(b) })
}

export function mixColors(first: string, second: string, form: 'hex' | 'rgb' = 'hex'): string {
  const [a, b] = [hexToRgbObject(first), hexToRgbObject(second)]
  const mixed = { r: (a.r + b.r) >> 1, g: (a.g + b.g) >> 1, b: (a.b + b.b) >> 1 }
  return form === 'rgb' ? toRgbText(mixed) : rgbToHex(mixed)
}

/** The web's form of a phone's shadow style. */
export const shadowToBoxShadow = ({ shadowOffset, shadowRadius, shadowColor, shadowOpacity }: ShadowStyle): string =>
  `${shadowOffset.width}px ${shadowOffset.height}px ${shadowRadius}px ${hexToRgba(shadowColor, shadowOpacity)}`

/** Whether white could hardly be read on it. */
export function isLightColor(color: string): boolean {
  const { r, g, b } = hexToRgbObject(isValidHex(color) ? color : '#000000')
  const luminance = 0.2126 * toLight(r) + 0.7152 * toLight(g) + 0.0722 * toLight(b)
  return 1.05 / (luminance + 0.05) < 4.5
}

/** A channel of sRGB as the share of light that it gives. */
const toLight = (channel: number) => (channel <= 10 ? channel / 255 / 12.92 : ((channel / 255 + 0.055) / 1.055) ** 2.4)
