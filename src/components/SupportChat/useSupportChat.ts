import { crashReporting } from '../../bridges/crashReporting'
import { supportChat, type ChatPlace } from '../../bridges/supportChat'
import { useHasIntercomSupportChat } from '../../hooks/persona'
import { useOfflineBannerContext } from '../OfflineBanner'
import { helpCenterItems, type ArticleKey } from './articles'

/** Opens the help centre at one of the `Articles`; in a unit without support chat nothing opens. */
export function useHelpCenter() {
  const { unavailableOffline } = useOfflineBannerContext()
  const hasSupportChat = useHasIntercomSupportChat()
  const showArticle = async (key: ArticleKey) => {
    void unavailableOffline(() => {
      if (hasSupportChat) present(getPlace(key))
    })
  }
  return { showArticle }
}

function getPlace(key: ArticleKey): ChatPlace {
  const { intercomIds, intercomType } = helpCenterItems[key]
  if (intercomType === 'helpCenter') return { type: 'helpCenter' }
  return intercomType === 'article'
    ? { type: 'article', id: intercomIds[0] }
    : { type: 'collections', ids: intercomIds }
}

/** Returns a function that opens the resident's messages with support. Only for units with support chat. */
export function useStartIntercomChat() {
  const { unavailableOffline } = useOfflineBannerContext()
  return () => unavailableOffline(() => present({ type: 'messages' }))
}

/** Returns a function that opens one conversation with support. */
export function useOpenIntercomConversation() {
  const { unavailableOffline } = useOfflineBannerContext()
  return (id: number | string) => unavailableOffline(() => present({ type: 'conversation', id: String(id) }))
}

const present = (place: ChatPlace) => void supportChat.present(place).catch(crashReporting.captureException)
