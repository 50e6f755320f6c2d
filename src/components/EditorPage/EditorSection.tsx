import { moveFocusOn } from '@habitra/utils'
import { createContext, useContext, useRef, type ReactNode } from 'react'
import { View } from 'react-native'
import { TriggerListHeader } from './TriggerListHeader'

const KeepFocusContext = createContext(() => {})

/** For a button that removes the row in which it stands: the keyboard goes on from the row's section. */
export const useKeepFocusInSection = () => useContext(KeepFocusContext)

/** The rows of an editor's page that belong together. */
export function EditorSection({ title, children }: { title?: string; children: ReactNode }) {
  const area = useRef<View>(null)
  const keepFocus = () => {
    setTimeout(() => moveFocusOn(area.current), 100)
  }
  return (
    <KeepFocusContext value={keepFocus}>
      <View ref={area}>
        {title && <TriggerListHeader>{title}</TriggerListHeader>}
        {children}
      </View>
    </KeepFocusContext>
  )
}
