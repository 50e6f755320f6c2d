/*
 * Lets the resident pick system, light or dark colours and decides whether the choice needs a
 * restart. A choice that leaves the visible scheme as it is gets saved at once; any other waits in
 * pendingMode until the dialog is confirmed. Confirming saves first, then logs the event, and
 * restarts last, because the new colours are read at start-up.
 */
import { useModalState } from '@habitra/hooks'
import { ConfirmDialog, Skeleton } from '@habitra/native-ui'
import { wait } from '@habitra/utils'
import { useState } from 'react'
import { useColorScheme } from 'react-native'
import { logEvent } from '../../../utils/analytics'
import { useErrorBanner } from '../../../utils/banners'
import { restart } from '../../../utils/restart'
import { common } from '../../../utils/strings'
import { ChoiceRows } from '../ChoiceRows'
import { appearanceChanged } from '../events'
import { useMode, useSetMode, type AppearanceMode } from './mode'
import { localeStrings } from './strings'

/** Chooses the app's colours. Those on screen change only with a restart, which the resident is asked for. */
export default function AppAppearance() {
  const phoneScheme = useColorScheme()
  const mode = useMode()
  const setMode = useSetMode()
  const { showError, withdrawError } = useErrorBanner('appearance')
  const [pendingMode, setPendingMode] = useState<AppearanceMode>('auto')
  const dialog = useModalState()
  // The stored mode isn't read yet. This return has to stay below all hooks, or their order would
  // differ between renders.
  if (!mode) return <Skeleton height={176} />

  const schemeOf = (choice: AppearanceMode) => (choice === 'auto' ? phoneScheme : choice)
  const choose = (choice: AppearanceMode) => {
    withdrawError()
    // Compares what is seen, not what is stored. On a light phone, going from auto to light
    // compares light with light and saves silently; going to dark opens the dialog.
    if (schemeOf(choice) === schemeOf(mode)) return void setMode(choice).catch(() => showError())
    setPendingMode(choice)
    dialog.onOpen()
  }
  const confirm = async () => {
    dialog.onClose()
    try {
      await setMode(pendingMode)
    } catch {
      showError()
      // Nothing was saved, so a restart would only bring back the old colours.
      return
    }
    logEvent(appearanceChanged(pendingMode))
    await wait(EVENT_TIME)
    await restart()
  }

  const texts = localeStrings
  return (
    <>
      <ChoiceRows
        label={common.localeStrings.app_appearance}
        choices={[
          { value: 'auto', title: texts.use_system_settings },
          { value: 'light', title: texts.light_theme },
          { value: 'dark', title: texts.dark_theme },
        ]}
        value={mode}
        onChange={choose}
      />
      <ConfirmDialog
        visible={dialog.visible}
        title={texts.confirm_change_theme}
        description={texts.restart_apply_settings}
        confirmText={texts.restart}
        cancelText={common.localeStrings.cancel}
        onConfirm={() => confirm()}
        onClose={dialog.onClose}
      />
    </>
  )
}

/** Milliseconds in which the event leaves the phone. */
const EVENT_TIME = 250
