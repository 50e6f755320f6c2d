export const english = {
  hours: (shown: string) => `Hour: ${shown}`,
  minutes: (shown: string) => `Minutes: ${shown}`,
  fullHour: "o'clock",
  halfOfDay: 'AM or PM',
}

export const spanish: typeof english = {
  hours: (shown) => `Hora: ${shown}`,
  minutes: (shown) => `Minutos: ${shown}`,
  fullHour: 'en punto',
  halfOfDay: 'AM o PM',
}
