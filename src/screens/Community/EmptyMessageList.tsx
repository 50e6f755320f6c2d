import { EmptyState } from '../../components/EmptyState'
import { BroadcastIllustration as BroadcastEmptyIllustration } from '../../components/PublicTour'
import { localeStrings } from './strings'

export const EmptyMessageList = () => (
  <EmptyState
    picture={<BroadcastEmptyIllustration />}
    title={localeStrings.broadcast_empty_title}
    text={localeStrings.broadcast_empty_text}
  />
)
