import { useEffect, useEffectEvent, useState } from 'react'

/** For a list that draws its rows little by little: whether the last of so many is there. `EndSign` stands in that one. */
export function useDrawnEnd(count: number) {
  const [drawn, setDrawn] = useState(0)
  return { isEndDrawn: drawn === count, endSign: <EndSign key={count} onDrawn={() => setDrawn(count)} /> }
}

function EndSign({ onDrawn }: { onDrawn: () => void }) {
  // Once for each length of the list, which is its key.
  const tell = useEffectEvent(onDrawn)
  useEffect(() => tell(), [])
  return null
}
