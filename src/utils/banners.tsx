import {
  CheckCircleSolid,
  CloseCircleSolid,
  ExclamationCircleSolid,
  InformationSolid,
  type IconComponent,
} from '@habitra/icons'
import { BannerAction, BannerActions, BannerIcon, useBanner, type BannerActionProps } from '@habitra/native-ui'
import { useEffect, useEffectEvent } from 'react'
import { Platform } from 'react-native'
import { appState } from '../bridges/appState'
import { common } from './strings'

interface Message {
  color: keyof typeof icons
  text: string
  icon?: IconComponent
}

interface LastingMessage extends Message {
  /** Puts "Dismiss" below a long text instead of beside it. */
  dismissBelow?: boolean
  /** Flat, and without "Dismiss": only the banner's cross closes it. */
  isPlain?: boolean
  /** A button for what the resident can do, beside "Dismiss" below the message. Pressing it also closes the message. */
  action?: BannerActionProps
}

const icons = {
  error: CloseCircleSolid,
  info: InformationSolid,
  success: CheckCircleSolid,
  warning: ExclamationCircleSolid,
}

/** Returns a function that shows a message until the resident dismisses it, and that gives a function to withdraw it. */
export function useMessageBanner() {
  const { add, clear } = useBanner()
  return ({ color, text, icon = icons[color], dismissBelow = false, isPlain = false, action }: LastingMessage) => {
    const dismissal = { label: common.localeStrings.dismiss, onPress: () => clear() }
    const dismiss = <BannerAction {...dismissal} />
    const act = () => {
      clear()
      return action?.onPress()
    }
    const actions = action && <BannerActions actions={[{ label: action.label, onPress: act }, dismissal]} />
    const banner = add({
      color,
      raised: !isPlain,
      border: false,
      children: text,
      leftDetail: <BannerIcon icon={icon} />,
      rightDetail: isPlain || dismissBelow || actions ? undefined : dismiss,
      bottomDetail: actions ?? (dismissBelow ? dismiss : undefined),
    })
    const withdraw = () => clear(banner)
    withdrawOnceOld(withdraw)
    return withdraw
  }
}

const OLD_AFTER = 6 * 60 * 60_000

let stopWaiting = () => {}

/** Withdraws a message when the resident comes back to the app after hours: it would pass for news. */
function withdrawOnceOld(withdraw: () => void) {
  stopWaiting() // There is one message at a time.
  const raisedAt = Date.now()
  let leftAt: number | undefined
  stopWaiting = appState.onChange((status) => {
    if (status !== 'active') leftAt ??= Date.now()
    // Without `leftAt` the message was raised while the resident was away.
    else if (Date.now() - (leftAt ?? raisedAt) > OLD_AFTER) withdraw()
    else leftAt = undefined
  })
}

/** By subject, the function that withdraws the subject's last error. */
const lastErrors = new Map<string, () => void>()

/**
 * Reports a failure to the resident; without a text, only that an error has occurred. A new try first withdraws the error of
 * the last try, even one made on another screen: `subject` names what is tried, and is the same wherever that can be done.
 */
export function useErrorBanner(subject: string) {
  const show = useMessageBanner()
  return {
    /** Gives a function that withdraws this error alone. */
    showError: (text: string = common.localeStrings.error_occurred, options?: Omit<LastingMessage, keyof Message>) => {
      const withdraw = show({ ...options, color: 'error', text })
      lastErrors.set(subject, withdraw)
      return withdraw
    },
    withdrawError: () => lastErrors.get(subject)?.(),
  }
}

/** `useErrorBanner` for a form: its error goes when the resident leaves the form, but a failure that comes later shows. */
export function useFormErrorBanner(subject: string) {
  const banner = useErrorBanner(subject)
  const withdraw = useEffectEvent(banner.withdrawError)
  useEffect(() => () => withdraw(), [])
  return banner
}

/** Returns a function that shows a message for a moment: two seconds, or as many milliseconds as it says. */
export function useBriefBanner() {
  const { add, clear } = useBanner()
  return ({ color, text, icon = icons[color], duration = 2000 }: Message & { duration?: number }) => {
    const leftDetail = <BannerIcon icon={icon} />
    // An iPhone's screen reader would move to the banner, and lose its place when the banner goes. It speaks the text anyway.
    const isOutOfReach = Platform.OS === 'ios'
    const banner = add({ color, raised: true, border: false, children: text, leftDetail, 'aria-hidden': isOutOfReach })
    setTimeout(() => clear(banner), duration)
  }
}

/** Returns a function that confirms a success for two seconds. */
export function useSuccessBanner() {
  const show = useBriefBanner()
  return (text: string) => show({ color: 'success', text })
}
