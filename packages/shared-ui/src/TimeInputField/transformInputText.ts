/**
 * A time such as "12:05 PM" while it is being typed: the colon and the space come by themselves, unless somebody deletes.
 * Whether there is such a time is left to the form.
 */
export function transformInputText(text: string, { keyPressed }: { keyPressed: string }): string {
  const completed =
    keyPressed === 'Backspace'
      ? text
      : text
          .replace(/^\d:$/, '0$&')
          .replace(/^\d\d$/, '$&:')
          // Typed after those that came by themselves.
          .replace(/^(\d\d:):$/, '$1')
          .replace(/^\d\d:\d\d$/, '$& ')
          .replace(/^(\d\d:\d\d ) $/, '$1')
  return /^\d\d:\d\d [ap]m$/i.test(completed) ? completed.toUpperCase() : completed
}
