/*
 * Lets one type Markdown and see it as formatted output, as plain text and, on request, as the
 * parser's tokens. The text is state of the screen and goes down to the output, which derives the
 * rest from it while rendering. Input and output take turns: while the phone's keyboard is shown,
 * the output is unmounted and the input gets the room.
 */
import { useLayout } from '@habitra/hooks'
import { Button, plainText, TextareaField, Typography, useTheme } from '@habitra/native-ui'
import { useEffect, useState } from 'react'
import { Keyboard, Platform, View } from 'react-native'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import { Markdown, useLateMarkdown, useMarkdownText } from '../../../components/Markdown'
import { defaultInput } from './defaultInput'

/** Below the input, so that the phone's keyboard never touches it. */
const GAP = 80

/** Shows what the app makes of a Markdown text. */
export function MarkdownPlayground() {
  const { colors, spacing } = useTheme()
  const [markdown, setMarkdown] = useState(defaultInput)
  const isKeyboardShown = useIsKeyboardShown()
  const { layout, onLayout } = useLayout()
  // With the keyboard shown and a measured height of 500, the input is 420 high and the gap of 80
  // fills the rest. Without the keyboard, or before the first layout, 200 applies and leaves 120
  // for the input.
  const height = (isKeyboardShown && layout?.height) || 200
  return (
    <KeyboardScrollView
      onLayout={onLayout}
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ paddingVertical: spacing.md, paddingHorizontal: spacing.lg }}
    >
      <TextareaField
        label="Input"
        style={{ marginBottom: GAP }}
        textInputProps={{ value: markdown, onChangeText: setMarkdown, style: { height: height - GAP } }}
      />
      {!isKeyboardShown && <Output markdown={markdown} />}
    </KeyboardScrollView>
  )
}

function useIsKeyboardShown() {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(false)),
    ]
    // Without this, the listeners would outlive the screen and go on setting its state.
    return () => subscriptions.forEach((subscription) => subscription.remove())
  }, [])
  return isShown
}

function Output({ markdown }: { markdown: string }) {
  const { colors, spacing } = useTheme()
  // Starts over as false whenever the keyboard has been shown, because the output is unmounted
  // meanwhile.
  const [hasTokens, setHasTokens] = useState(false)
  const getText = useMarkdownText()
  return (
    <>
      <Heading>Output (formatted)</Heading>
      <View style={{ padding: spacing.md, marginBottom: 32, borderWidth: 1, borderColor: colors.textPrimary }}>
        <Markdown markdown={markdown} />
      </View>
      <View style={{ padding: spacing.md, marginBottom: 32 }}>
        <Heading>Output (text)</Heading>
        <Typography style={{ padding: spacing.md }}>{getText(markdown)}</Typography>
      </View>
      <Button textStyle={{ textTransform: 'none' }} onPress={() => setHasTokens(!hasTokens)}>
        Debug AST
      </Button>
      {hasTokens && <Tokens markdown={markdown} />}
      <View style={{ height: 80 }} />
    </>
  )
}

const Heading = ({ children }: { children: string }) => (
  <Typography
    {...plainText}
    variation="bold.title.six"
    color="mutedTextGrayscale"
    style={{ marginLeft: 16, marginBottom: 16 }}
  >
    {children}
  </Typography>
)

/**
 * Parses during render, so the cost of the lexer arises only once the tokens are asked for, and
 * again when the text changes.
 */
const Tokens = ({ markdown }: { markdown: string }) => (
  <Typography style={{ fontFamily: monospace, fontSize: 12, lineHeight: 13, marginVertical: 16 }}>
    {JSON.stringify(useLateMarkdown().lexer(markdown), null, 2)}
  </Typography>
)

/**
 * iOS has no font family called "monospace", whereas Android resolves that name to its fixed-width
 * font.
 */
const monospace = Platform.OS === 'ios' ? 'Menlo' : 'monospace'
