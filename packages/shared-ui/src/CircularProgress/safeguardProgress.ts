/** Per cent between 0 and 100. */
export const safeguardProgress = (progress: number) => Math.min(Math.max(progress, 0), 100)
