import { renderHook } from '@testing-library/react-native'
import { supportChat } from '../../bridges/supportChat/fake'
import { resetBridges } from '../../bridges/fakes'
import { PersonaContext, type Persona } from '../../hooks/persona'
import { Articles, useHelpCenter, useOpenIntercomConversation, useStartIntercomChat } from '.'

beforeEach(resetBridges)

const renderInUnit = <Result,>(hook: () => Result, hasIntercomChat = true) =>
  renderHook(hook, {
    wrapper: ({ children }) => <PersonaContext value={{ hasIntercomChat } as Persona}>{children}</PersonaContext>,
  }).result.current

test('the help centre opens whole, at a topic or at an article, where the unit has support chat', async () => {
  const { showArticle } = renderInUnit(useHelpCenter)
  await showArticle(Articles.allArticles)
  await showArticle(Articles.hubTroubleshooting)
  await showArticle(Articles.findHub)
  await renderInUnit(useHelpCenter, false).showArticle(Articles.findHub)
  expect(supportChat.state.presented).toEqual([
    { type: 'helpCenter' },
    { type: 'collections', ids: ['70002'] },
    { type: 'article', id: '80001' },
  ])
})

test('the chat opens at its messages or at one conversation', () => {
  renderInUnit(useStartIntercomChat)()
  renderInUnit(useOpenIntercomConversation)(98765)
  expect(supportChat.state.presented).toEqual([{ type: 'messages' }, { type: 'conversation', id: '98765' }])
})
