/** The outside service in which residents write with support; it shows its own screens above the app. */
export interface SupportChat {
  /** An iPhone's service has to be started before anybody signs in. */
  initialize: (environment: 'PROD') => void
  isLoggedIn: () => Promise<boolean>
  /** The platform's word for who the resident is. It comes before the sign-in. */
  setUserHash: (hash: string) => Promise<unknown>
  login: (user: Pick<ChatUser, 'userId' | 'email'>) => Promise<unknown>
  /** What support sees of the resident. */
  updateUser: (user: Omit<ChatUser, 'userId' | 'email'>) => Promise<unknown>
  /** How far the service's messages stay above the lower edge, in layout units. */
  setBottomPadding: (padding: number) => Promise<unknown>
  logout: () => Promise<unknown>
  /** Android: where the service sends its messages. */
  setPushToken: (token: string) => Promise<unknown>
  /** Android: lets the service show what arrived while the app was away. */
  handlePushMessages: () => void
  /** Shows one of the service's own screens above the app, until the resident closes it. */
  present: (place: ChatPlace) => Promise<unknown>
}

/** Ids are the service's own. */
export type ChatPlace =
  | { type: 'article'; id: string }
  | { type: 'collections'; ids: readonly string[] }
  | { type: 'helpCenter' }
  | { type: 'messages' }
  | { type: 'conversation'; id: string }

export interface ChatUser {
  userId: string
  email: string
  name: string
  phone: string
  organizationId: string
}
