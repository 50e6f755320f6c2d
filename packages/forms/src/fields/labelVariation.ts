/** Forms have many labels; theirs are lighter than those of other screens. */
export const labelVariation = 'regular.caption.large'
