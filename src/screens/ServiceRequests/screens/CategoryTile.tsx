import { useTheme } from '@habitra/native-ui'
import { createElement } from 'react'
import { View } from 'react-native'
import { categoryIcon, type RequestedKinds } from './categoryIcon'

/** The sign of what a request is about; empty without one. */
export function CategoryTile({ request, size }: { request: RequestedKinds | undefined; size: number }) {
  const { colorByMode, rounding } = useTheme()
  return (
    <View
      aria-hidden
      style={{
        width: size,
        height: size,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: rounding.md,
        backgroundColor: colorByMode('gray100', 'gray700'),
      }}
    >
      {request && createElement(categoryIcon(request), { size: 24, color: colorByMode('black', 'white') })}
    </View>
  )
}
