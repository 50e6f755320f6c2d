/** Tells the socket that away mode is being switched. */
export const mutationKey = ['patchAndPause'] as const
