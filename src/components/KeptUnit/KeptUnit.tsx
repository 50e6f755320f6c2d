import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState, type PropsWithChildren } from 'react'
import { PersonaContextProvider } from '../../hooks/persona'
import { KeptUnitContext, useUnitInfo } from '../../utils/units'
import type { OfUnit } from '../navigation'

/** All below goes on in the unit in which it was opened, or for which, when another one becomes the current unit. */
export function KeptUnit({ children }: PropsWithChildren) {
  const { params } = useRoute<RouteProp<Record<string, OfUnit | undefined>>>()
  const { data: current } = useUnitInfo()
  const [opened] = useState(params?.unit ?? current)
  // An iPhone takes an alarm's screen that is in front for the next alarm, which may be another home's.
  const unit = params?.unit ?? opened
  return (
    <KeptUnitContext value={unit}>
      <PersonaContextProvider>{children}</PersonaContextProvider>
    </KeptUnitContext>
  )
}
