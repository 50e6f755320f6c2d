/** One of everything that the app draws of a Markdown text. */
export const defaultInput = `
# A heading with an address https://www.example.com

A paragraph with a "quoted" word.

## A smaller heading with an *emphasised* word

**A paragraph that is bold from its first word to its last.**

A **bold** word, then *an italic run with [a link](https://www.example.com/inside) in it*.

[**A link in bold**](https://www.example.com/bold)

- First point
- Second point
   - A point of its own
   - And another one
- Third point

1. First step
2. Second step
   1. *A step in italics*
   2. ~~[**A link that no longer counts**](https://www.example.com/gone)~~
`.trim()
