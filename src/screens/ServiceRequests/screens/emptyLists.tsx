import { Typography } from '@habitra/native-ui'
import { View } from 'react-native'
import { EmptyState } from '../../../components/EmptyState'
import { NoActiveRequestsIllustration } from './illustrations'
import { localeStrings } from './strings'

export const OpenListEmpty = () => (
  <EmptyState
    picture={<NoActiveRequestsIllustration />}
    title={localeStrings.sr_empty_title}
    text={localeStrings.sr_empty_text}
  />
)

export const ClosedListEmpty = () => (
  <View style={{ flex: 1, justifyContent: 'center' }}>
    <Typography color="primary" style={{ textAlign: 'center' }}>
      {localeStrings.closed_sr_list_empty}
    </Typography>
  </View>
)
