import { useTheme } from '@habitra/native-ui'
import { createElement } from 'react'
import { IconTile } from '../../../components/IconTile'
import { categoryIcon, type RequestedKinds } from './categoryIcon'

/** The sign of what a request is about; empty without one. */
export function CategoryTile({ request, size }: { request: RequestedKinds | undefined; size: number }) {
  const { colorByMode } = useTheme()
  return (
    <IconTile size={size}>
      {request && createElement(categoryIcon(request), { size: 24, color: colorByMode('black', 'white') })}
    </IconTile>
  )
}
