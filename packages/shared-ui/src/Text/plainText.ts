/** For a text in the size of a title that heads nothing, such as a person's initials: no heading in the browser. */
export const plainText = { role: undefined, 'aria-level': undefined }
