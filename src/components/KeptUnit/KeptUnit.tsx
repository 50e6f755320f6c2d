import { useState, type PropsWithChildren } from 'react'
import { PersonaContextProvider } from '../../hooks/persona'
import { KeptUnitContext, useUnitInfo } from '../../utils/units'

/** All below goes on in the unit in which it was opened when another one becomes the current unit. */
export function KeptUnit({ children }: PropsWithChildren) {
  const [unit] = useState(useUnitInfo().data)
  return (
    <KeptUnitContext value={unit}>
      <PersonaContextProvider>{children}</PersonaContextProvider>
    </KeptUnitContext>
  )
}
