import { lexer, type Token } from 'marked'

export { lexer }

/**
 * The plain text of a Markdown text, for previews: what stands in paragraphs, headings and quotes, without lists, code
 * and tables.
 */
export const markdownText = (markdown: string) => join(lexer(markdown))

function join(tokens: readonly Token[]) {
  const pieces: string[] = []
  let wasPlain = false
  for (const token of tokens) {
    const isPlain = !getChildren(token) && (token.type === 'text' || token.type === 'escape')
    const text = isPlain && token.type === 'escape' ? token.text : getText(token)
    // An escaped character belongs to the word around it.
    if (isPlain && wasPlain) pieces.push(`${pieces.pop() ?? ''}${text}`)
    else pieces.push(text)
    wasPlain = isPlain
  }
  return pieces
    .map((piece) => piece.trim())
    .filter(Boolean)
    .join(' ')
}

function getText(token: Token): string {
  const children = getChildren(token)
  if (children) return join(children)
  return token.type === 'text' ? token.raw : ''
}

const getChildren = (token: Token) => ('tokens' in token ? token.tokens : undefined)
