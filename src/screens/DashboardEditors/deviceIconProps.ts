/** How large both pictures are drawn. */
export const sharedProps = { size: 24, fillContainer: true }
