import { Children, createElement } from 'react'
import createWebElement from 'react-native-web/dist/exports/createElement'

/** An icon as the browser knows it. By itself the set draws each through the components of phones' drawings. */
export default function BrowserIcon({ color, size, weight, weights, name: _, ...props }) {
  const paths = Children.map(weights.get(weight).props.children, ({ props }) => createElement('path', props))
  const frame = { viewBox: '0 0 256 256', width: size, height: size, fill: color, color }
  return createWebElement('svg', { ...frame, ...props, children: paths })
}
