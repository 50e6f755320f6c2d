import { useIsFocused } from '@react-navigation/native'
import { QueryClientContext, useQueryClient } from '@tanstack/react-query'
import { useEffect, useState, type PropsWithChildren } from 'react'
import { createScreenClient } from '../../utils/queryClient'

/**
 * What is looked at is true: a screen that comes to the front reads its records again, while the old ones stay in view.
 * It knows them by itself. One that hardly ever changes says so at its query, by `hardlyChanging`.
 */
export function FreshRecords({ children }: PropsWithChildren) {
  const app = useQueryClient()
  const isInFront = useIsFocused()
  const [{ client, comeToFront }] = useState(() => createScreenClient(app))
  useEffect(() => (isInFront ? comeToFront() : undefined), [isInFront, comeToFront])
  return <QueryClientContext value={client}>{children}</QueryClientContext>
}
