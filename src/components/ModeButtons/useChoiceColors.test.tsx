import { ThemeProvider, useTheme } from '@habitra/native-ui'
import { renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { useChoiceColors } from '.'

test.each(['light', 'dark'] as const)('in %s colours the choice stands out most, also while it is disabled', (mode) => {
  const wrapper = ({ children }: PropsWithChildren) => <ThemeProvider initialMode={mode}>{children}</ThemeProvider>
  const { result } = renderHook(
    () => {
      const { colors } = useTheme()
      // All of them are greys.
      const brightness = (color: string) => parseInt(color.slice(1, 3), 16)
      const useGround = (isSelected: boolean) => colors[useChoiceColors(isSelected, true)[1]]
      const [chosen, other] = [useGround(true), useGround(false)].map((ground) =>
        Math.abs(brightness(ground) - brightness(colors.backgroundRaised)),
      )
      return { chosen, other }
    },
    { wrapper },
  )
  expect(result.current.chosen).toBeGreaterThan(result.current.other ?? NaN)
})
