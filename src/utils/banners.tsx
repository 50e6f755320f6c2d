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
  /** What the resident can do about it; goes with the message, and stands below it together with "Dismiss". */
  action?: BannerActionProps
}

const icons = {
  error: CloseCircleSolid,
  info: InformationSolid,
  success: CheckCircleSolid,
  warning: ExclamationCircleSolid,
}

/** Returns a function that shows a message until the resident dismisses it; its result withdraws the message. */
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

/** A message that stood there when the resident left the app would pass for news on the next day. */
function withdrawOnceOld(withdraw: () => void) {
  stopWaiting() // There is one message at a time.
  const raisedAt = Date.now()
  let leftAt: number | undefined
  stopWaiting = appState.onChange((status) => {
    if (status !== 'active') leftAt ??= Date.now()
    // Whoever returns without having left was away when it was raised.
    else if (Date.now() - (leftAt ?? raisedAt) > OLD_AFTER) withdraw()
    else leftAt = undefined
  })
}

/** Withdraw the last error of what can be tried again, by its subject. */
const lastErrors = new Map<string, () => void>()

/**
 * Reports a failure to the resident; without a text, only that an error has occurred. Whatever can be tried again
 * withdraws the error of the last try first, wherever that was made: all who do the same name one subject.
 */
export function useErrorBanner(subject: string) {
  const show = useMessageBanner()
  return {
    /** Its result withdraws this error alone. */
    showError: (text: string = common.localeStrings.error_occurred, options?: Omit<LastingMessage, keyof Message>) => {
      const withdraw = show({ ...options, color: 'error', text })
      lastErrors.set(subject, withdraw)
      return withdraw
    },
    withdrawError: () => lastErrors.get(subject)?.(),
  }
}

/** The same for a form: what was wrong in it goes when the resident leaves. What fails only after that is told all the same. */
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
    // An iPhone's screen reader goes to each banner that comes. It is told of this one, and would lose its place with it.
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
