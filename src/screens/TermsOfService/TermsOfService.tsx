import { Button, HStack, Typography, useTheme, VStack } from '@habitra/native-ui'
import { StackActions, useNavigation, usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { ScrollView, View } from 'react-native'
import { returnTo } from '../../utils/returnTo'
import { ScreenFoot } from '../../components/ScreenFoot'
import { useAcceptTermsMutation, useAreTermsDue } from '../../hooks/profile'
import { useLogout } from '../../utils/authentication'
import { common } from '../../utils/strings'
import { usePageQuery, useTermsOfServiceUri } from './queries'
import { localeStrings } from './strings'
import { WebPage } from './WebPage'

/** The terms of service, to be agreed to. Whoever declines is signed out. */
export function TermsOfService() {
  const { colors, spacing } = useTheme()
  const { dispatch, getState, isFocused } = useNavigation()
  const { mutateAsync, isPending, isSuccess } = useAcceptTermsMutation()
  const { mutate: logOut } = useLogout()
  const { agree, cancel } = common.localeStrings
  const accept = () => mutateAsync().catch(() => undefined) // The mutation has told the resident.

  // Behind it are the tabs, which are closed until there is an answer.
  usePreventRemove(useAreTermsDue() && !isSuccess, () => undefined)

  const leave = useEffectEvent(() => {
    if (isFocused()) dispatch(returnTo('TabNavigator', { screen: 'HomeNavigator' }))
    // A link has waited for the answer, and its screen has opened above: that one stays.
    else dispatch({ ...StackActions.pop(), target: getState()?.key })
  })
  useEffect(() => {
    if (isSuccess) leave()
  }, [isSuccess])

  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={{ flexGrow: 1 }}>
      <View style={{ flex: 1, minHeight: 200 }}>
        <Terms />
      </View>
      <ScreenFoot style={{ borderTopWidth: 1, borderColor: colors.borderLow }}>
        <HStack flexChildren spacing={spacing.md}>
          <Button variation="plain" disabled={isPending} onPress={() => logOut()}>
            {cancel}
          </Button>
          <Button disabled={isPending} isLoading={isPending} onPress={accept}>
            {agree}
          </Button>
        </HStack>
      </ScreenFoot>
    </ScrollView>
  )
}

function Terms() {
  const { spacing } = useTheme()
  const uri = useTermsOfServiceUri()
  const { isError, isFetching, refetch } = usePageQuery(uri)
  const { terms_not_loaded, tos_dialog_title } = localeStrings
  if (!isError) return <WebPage uri={uri} title={tos_dialog_title} />
  return (
    <VStack align="center" justify="center" spacing={spacing.lg} style={{ flex: 1, padding: spacing.xxl }}>
      <Typography variation="semibold.title.four" aria-level={2} style={{ textAlign: 'center' }}>
        {terms_not_loaded}
      </Typography>
      <Button variation="outlined" disabled={isFetching} isLoading={isFetching} onPress={() => refetch()}>
        {common.localeStrings.try_again}
      </Button>
    </VStack>
  )
}
