/*
 * Shows the progress until the lock holds the new code, then the code itself. Two thin screens
 * supply what differs: what to show meanwhile and how to ask again. The shared WaitingForCode
 * reads the unit's access repeatedly through useUnitAccessDelayedFetcher, whose stage drives the
 * icon, the header, the code and the dialogs. A retry from the failure dialog passes send to that
 * hook.
 */
import { Close } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { useHeaderLeftButton } from '../../../components/HeaderOptions'
import type { MyAccessRoutes, StackNavigation } from '../../../components/navigation'
import { useSafeContent } from '../../../components/SafeSpace'
import type { AccessItem } from '../../../utils/accessItems'
import { reasonsOf } from '../../../utils/http'
import { a11y, common } from '../../../utils/strings'
import { useCloseStack } from '../useCloseStack'
import { useGenerateAccessCodeMutation, useReplaceAccessCodeMutation } from './codeChange'
import { findCodes, findLatestCodes } from './findCodes'
import { CodeInstructions, DisplayCode, PollingIndicatorIcon, StatusHeader } from './outcome'
import { SuccessErrorModals } from './SuccessErrorModals'
import { useUnitAccessDelayedFetcher } from './useUnitAccessDelayedFetcher'

/** Until the lock has the code that the platform has chosen. */
export function WaitingForCodeToGenerate() {
  const { accessItem, digits, ...params } = useRoute<RouteProp<MyAccessRoutes, 'WaitingForCodeToGenerate'>>().params
  // The route's code is only the starting value, since a further try makes the platform choose
  // another one.
  const [code, setCode] = useState(params.code)
  const { mutateAsync: generate, error } = useGenerateAccessCodeMutation(accessItem)
  // If generate rejects, the former code stays. A reply without a code sets it to undefined, so
  // the screen no longer waits for a code that has been superseded.
  const send = async () => {
    const reply = await generate({ randomCodeLength: digits })
    setCode(reply.code)
  }
  // Nobody knows the random code by heart, so dashes stand in for it: '----' for 4 digits.
  return <WaitingForCode {...{ accessItem, code, error, send }} placeholder={'-'.repeat(digits)} />
}

/** Until the lock has the code that the resident has picked. */
export function WaitingForCodeToReplace() {
  // The picked code stays the same over all tries, so it needs no state and can be displayed from
  // the start.
  const { accessItem, code } = useRoute<RouteProp<MyAccessRoutes, 'WaitingForCodeToReplace'>>().params
  const { mutateAsync: replace, error } = useReplaceAccessCodeMutation(accessItem)
  return <WaitingForCode {...{ accessItem, code, error }} placeholder={code} send={() => replace({ code })} />
}

interface WaitingForCodeProps {
  /** The code from before. */
  accessItem: AccessItem
  /** The new one, as far as it is known. */
  code?: string
  /** Shown until the lock has the code. */
  placeholder: string
  /** Asks for the code again. */
  send: () => Promise<unknown>
  /**
   * Comes from this screen's own mutation, so it speaks of repeated tries; the first request was
   * sent by an earlier screen.
   */
  error: Error | null
}

function WaitingForCode({ accessItem, code, placeholder, send, error }: WaitingForCodeProps) {
  const { spacing } = useTheme()
  // popTo goes back to 'Code' if it is in the stack. After a generated code the stack holds only
  // this screen, and 'Code' then takes its place, for which it needs the name param.
  const { popTo } = useNavigation<StackNavigation<MyAccessRoutes>>()
  // The wait is over once findCodes returns something for the access just read. The callback is
  // made anew on each render, so it looks for the code of the latest try.
  const { access, stage, retry } = useUnitAccessDelayedFetcher((read) => Boolean(findCodes(read, accessItem, code)))
  useHeaderLeftButton({
    icon: Close,
    'aria-label': a11y.localeStrings.go_back_a11y_label,
    onPress: useCloseStack(),
  })

  // Falls back to the placeholder until success, and also if no codes are found then. An empty
  // list would still get past this line, which is why the display below has a fallback of its own.
  const codes = (stage === 'Success' && access && findLatestCodes(access, accessItem, code)) || [placeholder]
  return (
    <ScrollView
      contentContainerStyle={useSafeContent({
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: 12,
        padding: spacing.md,
      })}
    >
      <PollingIndicatorIcon stage={stage} />
      <StatusHeader stage={stage} />
      <DisplayCode code={codes[0] ?? placeholder} />
      {stage === 'Success' && <CodeInstructions />}
      <SuccessErrorModals
        stage={stage}
        codes={codes}
        refusal={reasonsOf(error).join('\n')}
        onTryAgain={() => retry(send)}
        onLeave={() => popTo('Code', { name: common.localeStrings.my_access })}
      />
    </ScrollView>
  )
}
