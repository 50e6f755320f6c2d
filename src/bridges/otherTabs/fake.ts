import type { AuthState } from '../../app/store/atoms/authentication'
import { fakeEvent, fakeState } from '../fakes'
import type { OtherTabs } from './types'

const state = fakeState(() => ({ told: [] as AuthState[] }))
const news = fakeEvent<AuthState>()

export const otherTabs = {
  state,
  news,
  tell: (told) => void state.told.push(told),
  onNews: news.listen,
  inTurn: (task) => task(),
} satisfies OtherTabs & Record<string, unknown>
