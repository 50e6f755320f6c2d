import type { Theme } from '../createTheme'
import type { GlobalStylesProps } from './types'

/** A provider within another mostly asks for the same: to hear it once more, the browser would style the whole page anew. */
export function GlobalStyles({ theme, outer }: GlobalStylesProps) {
  const styles = createGlobalStyles(theme)
  return outer && createGlobalStyles(outer) === styles ? null : <style>{styles}</style>
}

/**
 * What no view can style: the page behind the app, scroll bars, the keyboard's focus ring, filled-in fields. How far off
 * the ring runs is a view's to say, wherever it would be cut off: `:where` weighs nothing. Tabs fill their row and have
 * it inside. A slider's ring runs around the whole channel, whose round ends lie outside of what takes the focus. Icons
 * keep their size beside a long text, as on phones. Text fields learn by the animations, which move nothing, that the
 * browser has filled them in. `:focus-within` comes first for speed: whatever a browser has asked for `:has` it asks again
 * at each element that is added to it.
 *
 * Where a swipe turns pages, the browser must not take it for scrolling: the app would hear of the finger's way late. A list
 * that scrolls by itself takes no such rule over from what is around it, hence the rule is on everything there. Lists that
 * scroll to the side keep their swipes.
 *
 * Rows that are swiped away: react-native-gesture-handler 3.3.0 forgets that a finger may still scroll the page up and down,
 * and writes `touch-action: none` on the row and on what it shows. 3.4.0 keeps it: the rule can go then.
 */
const createGlobalStyles = ({ colors }: Theme) => `
html, body { background-color: ${colors.pageBackground}; }
body { -webkit-font-smoothing: antialiased; -webkit-tap-highlight-color: transparent; }
* { scrollbar-color: ${colors.strokeMedium} transparent; scrollbar-width: thin; }
:focus-visible { outline: 2px solid ${colors.primary}; }
:where(:focus-visible) { outline-offset: 2px; }
:where([role="tab"]:focus-visible) { outline-offset: -2px; }
:focus-within:has(> [role="slider"]:focus-visible) { outline: 2px solid ${colors.primary}; outline-offset: 2px; }
:focus-within:has(> [role="slider"]:focus-visible) > [role="slider"] { outline: none; }
input:focus-visible, textarea:focus-visible, [tabindex="-1"]:focus-visible { outline: none; }
svg { flex-shrink: 0; }
:where([data-swipe="pages"] *) { touch-action: pan-y pinch-zoom; }
:where([data-swipe="list"], [data-swipe="list"] *) { touch-action: auto; }
[data-swipe="row"] > * > *, [data-swipe="row"] > * > * > * > * { touch-action: pan-y pinch-zoom !important; }
input:-webkit-autofill { -webkit-text-fill-color: ${colors.inputText}; transition: background-color 1000000s; animation: onAutoFillStart 1ms; }
input:not(:-webkit-autofill) { animation: onAutoFillCancel 1ms; }
@keyframes onAutoFillStart { from { } }
@keyframes onAutoFillCancel { from { } }
`
