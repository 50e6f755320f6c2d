let count = 0

/** Of an entry in an upload field, unique while the app runs. */
export const createItemId = () => `upload${(count += 1)}`
