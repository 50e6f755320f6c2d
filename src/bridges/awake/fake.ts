import { createElement } from 'react'
import { View } from 'react-native'
import type { ScreenStaysOn as Component } from './types'

export const ScreenStaysOn: Component = () => createElement(View, { testID: 'stays on' })
