import { useMenu } from '@habitra/hooks'
import { Suspense, useState, type ReactNode } from 'react'

export type LateMenuState = Pick<ReturnType<typeof useMenu>['menuProps'], 'visible' | 'onClose'>

/** A menu reads much that its card has no use for: it is there from its first opening on. */
export function useLateMenu(render: (state: LateMenuState) => ReactNode) {
  const { buttonProps, menuProps } = useMenu()
  const { visible, onClose } = menuProps
  const [wasOpened, setWasOpened] = useState(false)
  if (visible && !wasOpened) setWasOpened(true)
  return { buttonProps, menu: wasOpened && <Suspense fallback={null}>{render({ visible, onClose })}</Suspense> }
}
