/*
 * Builds LiveChat from ChatCircleDots, one round bubble; Messages shows several.
 */
import { ChatCircleDotsIcon } from 'phosphor-react-native/src/icons/ChatCircleDots'
import { createIcon } from './createIcon'

export const LiveChat = createIcon(ChatCircleDotsIcon)
