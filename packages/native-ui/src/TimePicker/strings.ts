export const english = {
  hours: (shown: string) => `Hour: ${shown}`,
  minutes: (shown: string) => `Minutes: ${shown}`,
  halfOfDay: 'AM or PM',
}

export const spanish: typeof english = {
  hours: (shown) => `Hora: ${shown}`,
  minutes: (shown) => `Minutos: ${shown}`,
  halfOfDay: 'AM o PM',
}
