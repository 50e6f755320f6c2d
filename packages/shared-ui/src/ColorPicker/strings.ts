export const english = {
  colors: 'Colors',
  shade: 'Saturation and brightness',
  shadeValue: (saturation: number, brightness: number) => `Saturation ${saturation}%, brightness ${brightness}%`,
  brighter: 'Brighter',
  darker: 'Darker',
  hue: 'Hue',
}

export const spanish: typeof english = {
  colors: 'Colores',
  shade: 'Saturación y brillo',
  shadeValue: (saturation, brightness) => `Saturación ${saturation} %, brillo ${brightness} %`,
  brighter: 'Más brillo',
  darker: 'Menos brillo',
  hue: 'Tono',
}
