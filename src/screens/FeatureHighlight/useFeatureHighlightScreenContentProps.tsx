import { useTheme } from '@habitra/native-ui'
import { StackActions, useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { returnTo } from '../../utils/returnTo'
import { common } from '../../utils/strings'
import { PartyIcon, SparkleIcon } from './artwork'
import type { Highlight } from './seen'
import { localeStrings } from './strings'

interface Content {
  artwork: ReactNode
  title: string
  subtitle: string
  description: string
  handleShowMe: () => void
  /** Whether the resident is asked before it closes that the tour can be found again. */
  isTour?: boolean
}

export function useFeatureHighlightScreenContentProps(type: Highlight): Content {
  const { colors } = useTheme()
  const { dispatch } = useNavigation()
  const texts = localeStrings
  const contents: Record<Highlight, Content> = {
    NewLook: {
      artwork: <PartyIcon color={colors.turquoise500} />,
      title: texts.new_in_this_update,
      subtitle: texts.new_look_title,
      description: texts.new_look_description,
      // In its place: back from the tour lies the dashboard.
      handleShowMe: () => dispatch(StackActions.replace('AppTour', { source: 'newLook' })),
      isTour: true,
    },
    ServiceRequest: {
      artwork: <SparkleIcon />,
      title: texts.new_feature_caps,
      subtitle: common.localeStrings.service_requests,
      description: texts.service_requests_description,
      handleShowMe: () => dispatch(returnTo('TabNavigator', serviceRequests)),
    },
  }
  return contents[type]
}

const serviceRequests = {
  screen: 'CommunityNavigator',
  params: { screen: 'Community', params: { screen: 'ServiceRequests', params: {} } },
} as const
