import { QuestionCircleBorder } from '@habitra/icons'
import { MessageBanner } from '@habitra/shared-ui'
import { View } from 'react-native'
import type { DeviceOfflineLabels } from '../../config/labels'

/** Help for a device that can't be reached. */
const Offline = ({ deviceLabels, expanded }: { deviceLabels: DeviceOfflineLabels; expanded: boolean }) =>
  expanded && (
    <View style={{ paddingHorizontal: 20, paddingBottom: 20 }}>
      <MessageBanner variation="grayscale" icon={QuestionCircleBorder} iconTopAligned title={deviceLabels.title}>
        {deviceLabels.body}
      </MessageBanner>
    </View>
  )

export const DeviceCardDetails = { Offline }
