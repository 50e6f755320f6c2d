export { Articles, type ArticleKey } from './articles'
export { useHelpCenter, useOpenIntercomConversation, useStartIntercomChat } from './useSupportChat'
