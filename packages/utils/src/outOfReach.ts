/** Spread on a view, keeps the keyboard and screen readers of a browser out of it. The toolkit's types know only phones. */
export const outOfReach: object = { inert: true }
