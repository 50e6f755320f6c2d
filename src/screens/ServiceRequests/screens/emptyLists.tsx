/*
 * Chooses what an empty request list shows by the status it lists: a picture with title and text
 * for open requests, one centred line for completed ones. The Record type makes the compiler
 * demand an entry for each status, so a new status cannot be forgotten here.
 */
import { Typography } from '@habitra/native-ui'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { EmptyState } from '../../../components/EmptyState'
import type { ServiceRequestStatus } from '../../../utils/serviceRequests'
import { NoActiveRequestsIllustration } from './illustrations'
import { localeStrings } from './strings'

const OpenListEmpty = () => (
  <EmptyState
    picture={<NoActiveRequestsIllustration />}
    title={localeStrings.sr_empty_title}
    text={localeStrings.sr_empty_text}
  />
)

const ClosedListEmpty = () => (
  <View style={{ flex: 1, justifyContent: 'center' }}>
    <Typography color="primary" style={{ textAlign: 'center' }}>
      {localeStrings.closed_sr_list_empty}
    </Typography>
  </View>
)

/** What stands in place of a list without requests. */
export const emptyLists: Record<ServiceRequestStatus, ComponentType> = {
  open: OpenListEmpty,
  completed: ClosedListEmpty,
}
