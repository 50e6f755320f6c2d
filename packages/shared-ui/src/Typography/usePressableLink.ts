import { Platform, type GestureResponderEvent, type PressableProps } from 'react-native'
import { useNavigationHook } from '../Platform'

export interface LinkAttributes {
  target?: string
  rel?: string
  download?: boolean | string
}

export interface PressableLink extends LinkAttributes {
  onPress?: PressableProps['onPress']
  /** A route of the app. */
  to?: string
  /** An address, for the browser only. */
  href?: string
}

/** A browser's click also says which keys were held. */
type PressEvent = GestureResponderEvent & { metaKey?: boolean; ctrlKey?: boolean }

/** What makes a pressable a link: a press opens `to` inside the app, unless the browser is asked for a new tab. */
export function usePressableLink({ onPress, to, href, target, rel, download }: PressableLink) {
  const navigator = useNavigationHook()

  const press = (event: PressEvent) => {
    if (to && target !== '_blank' && !event.metaKey && !event.ctrlKey) {
      event.preventDefault()
      navigator?.navigate(to)
    }
    return onPress?.(event)
  }

  return {
    onPress: to || onPress ? press : undefined,
    ...(Platform.OS === 'web' && { href: to ?? href, hrefAttrs: { target, rel, download } }),
  }
}
