import type { OtherTabs } from './types'

export const otherTabs: OtherTabs = {
  tell: () => undefined,
  onNews: () => () => undefined,
  inTurn: (task) => task(),
}
