/** On a narrow phone a time moves to the next line, not its last two letters alone. */
export const withWholeTimes = (text: string) => text.replace(/ (?=[AP]M\b)/g, '\u00a0')
