import type { ThemeMode } from '../mode'

const neutrals = {
  transparent: '#00000000',
  white: '#FFFFFF',
  gray050: '#FBFCFD',
  gray075: '#F0F2F4',
  gray080: '#F2F4F8',
  gray085: '#F2F3F6',
  gray100: '#EDEFF2',
  gray200: '#CCD1D8',
  gray300: '#BCC5CF',
  gray400: '#95A0AC',
  gray500: '#747B86',
  gray600: '#676F79',
  gray650: '#4F5863',
  gray700: '#40464E',
  gray800: '#2E3237',
  gray900: '#1D2025',
  gray925: '#17191D',
  gray950: '#131518',
  black: '#000000',
}

/** Each hue from its lightest shade, 100, to its darkest, 900. */
const hues = {
  success: ['#E8FCE8', '#B0EEB0', '#6CCC6D', '#34AD48', '#0A8930', '#097228', '#056121', '#034516', '#013202'],
  error: ['#FCE8E9', '#FFB3B5', '#FF6669', '#FB505B', '#E3273F', '#C51B31', '#9D0C1F', '#710513', '#4E030D'],
  warning: ['#FCF4E8', '#FAE5C6', '#FFBE66', '#FFAA38', '#FF9200', '#E57906', '#CA6902', '#994F00', '#663500'],
  info: ['#D9EBFC', '#A0CCF8', '#61AAF2', '#1D8BE2', '#0378D4', '#0566B3', '#034F8C', '#003966', '#00223D'],
  pink: ['#F8DEE6', '#F3C7D4', '#EEAFC3', '#E892AD', '#E27597', '#DD5E85', '#D84673', '#D32F61', '#B82754'],
  turquoise: ['#D6F2F5', '#ADE5EB', '#84D7E1', '#5BCAD7', '#32BDCD', '#2897A4', '#1E717B', '#144C52', '#0A2629'],
  lightPurple: ['#E5DDF9', '#D3C5F5', '#C0ADF0', '#AE95EC', '#9473E6', '#825BE2', '#6B3DDD', '#5926D7', '#4F22BF'],
  purple: ['#F3E9F6', '#E6D0EC', '#DBBCE3', '#CDA3D9', '#C28FD1', '#B373C5', '#A85FBD', '#9D4BB5', '#8C42A1'],
  deepPurple: ['#E6E1F3', '#D6CDEB', '#C2B4E1', '#B19FD8', '#9D86CE', '#8C72C6', '#7859BC', '#6947B1', '#5D3F9D'],
  indigo: ['#E0E2F1', '#CCD0E9', '#B3B9DE', '#9FA6D6', '#848DCA', '#707BC1', '#5C68B9', '#4B58AE', '#404B95'],
  lightBlue: ['#DEF0FC', '#C4E4FA', '#A3D5F7', '#83C6F4', '#69BAF1', '#4FAEEF', '#2698E4', '#1479BC', '#005A97'],
  blue: ['#E2EEFC', '#C8DFFA', '#A8CDF6', '#88BBF3', '#6EACF1', '#549DEE', '#3A8FEB', '#1772D6', '#0154AF'],
  teal: ['#E8F3F2', '#CEE6E3', '#BBDDD9', '#A3D1CC', '#90C7C1', '#79BCB4', '#4B9D95', '#3D7E77', '#1F6159'],
  lightGreen: ['#F0F6E8', '#E0EDCE', '#D3E5BA', '#C3DBA0', '#B6D48C', '#A6CA72', '#759C3B', '#527422', '#3C6106'],
  green: ['#E3F0E1', '#D1E7CE', '#C0DDBB', '#A7D0A1', '#95C78E', '#7FBB76', '#6DB263', '#5DA653', '#539349'],
  lime: ['#F8F9E4', '#F1F4CD', '#E9EEB0', '#E1E893', '#DAE37B', '#A4B500', '#8D9723', '#70790A', '#525900'],
  yellow: ['#FFFFCC', '#FFFF99', '#FFFF66', '#FFFF4D', '#FFFF00', '#EBEB00', '#CCCC00', '#B2B200', '#808000'],
  amber: ['#FDF4DA', '#FCECBF', '#FBE39E', '#F9D97C', '#F8D161', '#F7C946', '#B58C17', '#99740A', '#765800'],
  orange: ['#FFE4CC', '#FFC999', '#FFBB80', '#FFA85C', '#FF9233', '#FF841A', '#FF7700', '#CC5F00', '#994800'],
  brown: ['#F0ECEA', '#E1D9D6', '#D2C6C2', '#C5B7B2', '#B9A8A1', '#A9938B', '#9C847A', '#8C7268', '#7C655C'],
  slate: ['#E9EFFB', '#D7E3F7', '#BCC8DE', '#A2AEC4', '#8995AB', '#717D91', '#5B6578', '#454E5F', '#313845'],
  redSalmon: ['#F9D9D2', '#F4B2A4', '#EF8D76', '#E96549', '#D43F1B', '#CD3918', '#A23110', '#892510', '#721F0E'],
}

type HueStep = 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900

export type PaletteName = keyof typeof neutrals | `${keyof typeof hues}${HueStep}`
export type Palette = Record<PaletteName, string>

const shades = Object.entries(hues).flatMap(([hue, colors]) =>
  colors.map((color, index) => [`${hue}${(index + 1) * 100}`, color]),
)

const palette = { ...neutrals, ...Object.fromEntries(shades) } as Palette

/** The same in both modes: only what a colour is used for changes with the mode. */
export const createDerivedColors = (_mode: ThemeMode): Palette => ({ ...palette })
