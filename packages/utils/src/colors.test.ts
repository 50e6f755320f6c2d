import {
  colorBrightness,
  hexToRgb,
  hexToRgba,
  hexToRgbObject,
  hslToRgb,
  hsvToRgb,
  isValidHex,
  mixColors,
  rgbToHex,
  rgbToHsvObject,
  shadowToBoxShadow,
} from './colors'

test.each([
  ['three digits are doubled', hexToRgb('#f80'), 'rgb(255, 136, 0)'],
  ['the opacity is kept as it is', hexToRgba('#FFFFFF', 0.4), 'rgba(255, 255, 255, 0.4)'],
  ['small channels keep two digits', rgbToHex({ r: 0, g: 11, b: 12 }), '#000b0c'],
  ['a hue starts its own range', hslToRgb({ h: 120, s: 100, l: 50 }), 'rgb(0,255,0)'],
  ['half a channel goes up', hslToRgb({ h: 0, s: 0, l: 50 }), 'rgb(128,128,128)'],
  ['a hue outside the circle is a grey', hslToRgb({ h: 360, s: 100, l: 50 }), 'rgb(0,0,0)'],
  ['a full turn is red again', hsvToRgb({ h: 400, s: 100, v: 100 }), 'rgb(255,0,0)'],
  ['without saturation the value is a grey', hsvToRgb({ h: 200, s: 0, v: 50 }), 'rgb(128,128,128)'],
  ['each hue range mixes its own channels', hsvToRgb({ h: 210, s: 50, v: 80 }), 'rgb(102,153,204)'],
  ['channels are mixed and rounded down', mixColors('#000000', '#ffffff'), '#7f7f7f'],
  ['a mix can be written as rgb', mixColors('#000000', '#ffffff', 'rgb'), 'rgb(127, 127, 127)'],
  ['brighter', colorBrightness('#c8c8c8', 'light', 0.2), '#f0f0f0'],
  ['darker', colorBrightness('#c8c8c8', 'dark', 0.2), '#a0a0a0'],
  ['not brighter than white', colorBrightness('#fff', 'light', 0.5), '#ffffff'],
  [
    'shadow',
    shadowToBoxShadow({
      shadowOffset: { width: 0, height: 2 },
      shadowRadius: 4,
      shadowColor: '#000000',
      shadowOpacity: 0.25,
    }),
    '0px 2px 4px rgba(0, 0, 0, 0.25)',
  ],
])('%s', (_why, color, text) => {
  expect(color).toBe(text)
})

test.each([
  ['#ff0000', { h: 0, s: 100, v: 100 }],
  ['#ff0002', { h: 360, s: 100, v: 100 }],
  ['#808080', { h: 0, s: 0, v: 50.2 }],
  ['#000000', { h: 0, s: 0, v: 0 }],
  ['#3366cc', { h: 220, s: 75, v: 80 }],
])('%s as hue, saturation and value', (hex, color) => {
  expect(rgbToHsvObject(hexToRgbObject(hex))).toEqual(color)
})

test('a colour text has three or six digits', () => {
  expect(['#abc', '#A1B2C3', 'abc', '#abcd', '#abcdef0'].filter(isValidHex)).toEqual(['#abc', '#A1B2C3'])
})
