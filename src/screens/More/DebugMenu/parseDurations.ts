const DAY = 1440

/** The whole minutes up to a day in a list with commas, as they stand there. */
export const parseDurations = (text: string) =>
  text
    .split(',')
    .map((piece) => Number(piece.trim()))
    .filter((minutes) => Number.isInteger(minutes) && minutes >= 0 && minutes <= DAY)
