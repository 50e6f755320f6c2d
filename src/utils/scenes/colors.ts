import { isLightColor } from '@habitra/utils'

/** What a scene can be coloured with; `name` is for screen readers. */
export const availableColors = [
  { colorChoice: '#D32F61', name: 'deep pink' },
  { colorChoice: '#E43F1B', name: 'bright salmon' },
  { colorChoice: '#FF9233', name: 'vibrant orange' },
  { colorChoice: '#B58C17', name: 'golden yellow' },
  { colorChoice: '#5DA653', name: 'forest green' },
  { colorChoice: '#4B9D95', name: 'deep teal' },
  { colorChoice: '#1479BC', name: 'ocean blue' },
  { colorChoice: '#2897A4', name: 'bright turquoise' },
  { colorChoice: '#0154AF', name: 'midnight blue' },
  { colorChoice: '#5D3F9D', name: 'royal purple' },
  { colorChoice: '#6B3DDD', name: 'soft lavender' },
  { colorChoice: '#9D4BB5', name: 'plum purple' },
  { colorChoice: '#1E717B', name: 'dark turquoise' },
  { colorChoice: '#5B6578', name: 'charcoal grey' },
  { colorChoice: '#454E5F', name: 'dark slate' },
  { colorChoice: '#000000', name: 'black' },
]

/** Of a scene for which nobody has chosen one. */
export const firstColor = '#0154AF'

/** For what stands on a scene's colour: white, but black where white could hardly be read. */
export const getInkOn = (color: string) => (isLightColor(color) ? '#000000' : '#FFFFFF')
