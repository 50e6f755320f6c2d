import { ClipboardFilled, CloudDownload, ExclamationCircle } from '@habitra/icons'
import { Button, HStack, plainText, Typography, useTheme, VStack, type ButtonProps } from '@habitra/native-ui'
import { useAtom } from 'jotai'
import { useEffect, useEffectEvent, useRef } from 'react'
import { ScrollView } from 'react-native'
import { areCodesWaiting, tfaRecoveryCodesAtom } from '../../app/store/atoms/twoFactor'
import { crashReporting } from '../../bridges/crashReporting'
import { files } from '../../bridges/files'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { useHeaderTitle } from '../../components/HeaderOptions'
import { useSafeContent } from '../../components/SafeSpace'
import { useBriefBanner, useMessageBanner } from '../../utils/banners'
import { setRecoveryCodesDue } from '../../utils/socket'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'
import { TfaSteps } from './TfaSteps'
import { useCopy } from './useCopy'

/** Shows the codes that stand in for a lost authenticator app, this once. */
export function TfaEnableRecoveryCodes() {
  const { colors, colorByMode, rounding, spacing } = useTheme()
  const { codes, areSeen, setSeen } = useCodesOnce()
  const guard = useRef<PreventBackHandle>(null)
  const { copy, label } = useCopy()
  const download = useDownload()
  const texts = localeStrings
  useHeaderTitle(texts.two_factor_title)

  const finish = () => {
    setSeen()
    // Past the screen below, which would offer to turn it all off again.
    guard.current?.leaveStack()
  }
  const text = codes.join('\n')
  const save: ButtonProps = { size: 'small', variation: 'outlined', disabled: !codes.length, style: { flexGrow: 1 } }
  return (
    <ScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ gap: spacing.lg, padding: spacing.md })}
    >
      <TfaSteps activeStep={1} />
      <Typography variation="semibold.title.three" aria-level={2}>
        {texts.save_your_recovery_codes}
      </Typography>
      <Typography>{texts.recovery_codes_description_1}</Typography>
      <Typography>{texts.recovery_codes_description_2}</Typography>
      <VStack
        spacing={spacing.md}
        style={{ padding: spacing.md, borderRadius: rounding.lg, backgroundColor: colorByMode('gray100', 'gray800') }}
      >
        <HStack spacing={spacing.xs} align="center">
          <ExclamationCircle size={24} color={colors.warningText} />
          <Typography variation="semibold.title.five" {...plainText} color="warningText" style={{ flex: 1 }}>
            {texts.recovery_codes_warning}
          </Typography>
        </HStack>
        <crashReporting.Masked>
          <VStack>
            {codes.map((code) => (
              <Typography key={code} variation="regular.caps.large">
                {code}
              </Typography>
            ))}
          </VStack>
        </crashReporting.Masked>
        <HStack spacing={spacing.md} wrap>
          <Button {...save} iconLeft={ClipboardFilled} onPress={() => copy(text)}>
            {label}
          </Button>
          <Button {...save} iconLeft={CloudDownload} onPress={() => download(text)}>
            {texts.download}
          </Button>
        </HStack>
      </VStack>
      <Button onPress={finish}>{common.localeStrings.continue}</Button>
      <PreventBackDialog
        ref={guard}
        hasUnsavedChanges={!areSeen}
        title={texts.save_your_recovery_codes}
        message={texts.recovery_codes_warning}
        confirmText={common.localeStrings.leave_without_saving}
        cancelText={common.localeStrings.cancel}
        onConfirm={setSeen}
      />
    </ScrollView>
  )
}

/** The resident alone ends this: codes that something else has taken off the screen wait to be shown again. */
function useCodesOnce() {
  const [{ codes, areSeen }, setCodes] = useAtom(tfaRecoveryCodesAtom)
  const showMessage = useMessageBanner()
  const remind = useEffectEvent(() => {
    if (areCodesWaiting()) showMessage({ color: 'info', text: localeStrings.codes_waiting, dismissBelow: true })
  })
  useEffect(() => {
    void setRecoveryCodesDue(false)
    return () => remind()
  }, [])
  const setSeen = () => setCodes((latest) => ({ ...latest, areSeen: true }))
  return { codes, areSeen, setSeen }
}

function useDownload() {
  const show = useBriefBanner()
  return async (text: string) => {
    try {
      await files.saveText('recovery_codes.txt', text)
    } catch {
      show({ color: 'error', text: localeStrings.unable_to_download })
      return
    }
    show({ color: 'success', text: localeStrings.downloaded_recovery_codes })
  }
}
