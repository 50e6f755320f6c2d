import {
  OrderedList,
  OrderedListItem,
  plainText,
  Typography,
  UnorderedList,
  UnorderedListItem,
  type TypographyProps,
} from '@habitra/native-ui'
import type { MarkedToken, Token } from 'marked'
import { StyleSheet, View } from 'react-native'
import { useLeavingAppDialogContext } from './LeavingAppDialogProvider'

/** What a piece takes on from the text or the list around it: the kit's texts do so in nothing. */
type Look = Pick<TypographyProps, 'variation' | 'weight' | 'color' | 'style'>

export const MarkdownNodes = ({ tokens, ...look }: Look & { tokens: readonly Token[] }) =>
  tokens.map((token, index) => <MarkdownNode key={index} token={token} {...look} />)

/** One block of a Markdown text, or a piece of a line. */
function MarkdownNode({ token: anyToken, ...look }: Look & { token: Token }) {
  const token = anyToken as MarkedToken // The lexer has no extensions that would make others.
  switch (token.type) {
    case 'heading': {
      const variation = token.depth === 1 ? 'bold.title.two' : 'bold.title.three'
      return (
        <Typography variation={variation} style={styles.block}>
          <MarkdownNodes tokens={token.tokens} variation={variation} />
        </Typography>
      )
    }
    case 'paragraph':
      return (
        <Typography style={[look.style, styles.block]}>
          <MarkdownNodes tokens={token.tokens} />
        </Typography>
      )
    case 'blockquote':
      // In a text, its paragraphs would run into one another.
      return (
        <View style={styles.block}>
          <MarkdownNodes tokens={token.tokens} />
        </View>
      )
    case 'list': {
      const [List, Item] = token.ordered ? [OrderedList, OrderedListItem] : [UnorderedList, UnorderedListItem]
      // Within an item it begins where the item's text does.
      const { marginLeft } = StyleSheet.flatten(look.style) ?? {}
      return (
        <List style={[styles.block, { marginLeft }]}>
          {token.items.map((item, index) => (
            <Item key={index}>
              {item.tokens.map((child, place) => (
                <MarkdownNode key={place} token={child} />
              ))}
            </Item>
          ))}
        </List>
      )
    }
    case 'text':
      return token.tokens ? <ListItemText tokens={token.tokens} {...look} /> : <Run {...look}>{token.raw}</Run>
    case 'escape':
      return <Run {...look}>{token.text}</Run>
    case 'br':
      return <Run {...look}>{'\n'}</Run>
    case 'link':
      return <Link url={token.href} tokens={token.tokens} {...look} />
    case 'strong':
      return <MarkdownNodes tokens={token.tokens} {...look} weight="bold" />
    case 'em':
      return <MarkdownNodes tokens={token.tokens} {...look} style={[look.style, { fontStyle: 'italic' }]} />
    case 'del':
      return (
        <MarkdownNodes tokens={token.tokens} {...look} style={[look.style, { textDecorationLine: 'line-through' }]} />
      )
    case 'codespan':
      return <Run {...look}>{token.raw}</Run>
    case 'code':
    case 'table':
    case 'hr':
    case 'html':
    case 'def':
      return <Typography style={styles.block}>{token.raw.trimEnd()}</Typography>
    default:
      // Blank space, pictures and the boxes of task lists.
      return null
  }
}

/** Within a heading a piece is no further heading. */
const Run = (props: TypographyProps) => <Typography {...props} {...plainText} />

/** A list sets its texts in: the line as a whole, not each piece of it. */
function ListItemText({ tokens, style, ...look }: Look & { tokens: readonly Token[] }) {
  const { marginLeft, ...pieceStyle } = StyleSheet.flatten(style) ?? {}
  return (
    <Typography {...look} style={{ marginLeft, ...pieceStyle }}>
      <MarkdownNodes tokens={tokens} {...look} style={pieceStyle} />
    </Typography>
  )
}

function Link({ url, tokens, ...look }: Look & { url: string; tokens: readonly Token[] }) {
  const { navigate } = useLeavingAppDialogContext()
  return (
    <Typography
      {...look}
      {...plainText}
      role="link"
      color="link"
      style={[look.style, { textDecorationLine: 'underline' }]}
      onPress={() => navigate(url)}
    >
      <MarkdownNodes tokens={tokens} {...look} color="link" />
    </Typography>
  )
}

const styles = StyleSheet.create({ block: { marginBottom: 16 } })
