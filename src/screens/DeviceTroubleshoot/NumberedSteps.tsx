import { plainText, Typography, useTheme, VStack } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Panel } from './Panel'

interface NumberedStepsProps {
  steps: readonly string[]
  /** Stands below the first step. */
  picture?: ReactNode
}

/** What the resident does by hand, one thing after the other. */
export function NumberedSteps({ steps, picture }: NumberedStepsProps) {
  const { spacing } = useTheme()
  return (
    <VStack spacing={spacing.md} role="list">
      {steps.map((step, index) => (
        <Step key={step} number={index + 1} text={step}>
          {index === 0 && picture}
        </Step>
      ))}
    </VStack>
  )
}

function Step({ number, text, children }: { number: number; text: string; children: ReactNode }) {
  const { colorByMode, spacing } = useTheme()
  const ink = { color: colorByMode('gray700', 'gray050') }
  return (
    <Panel role="listitem">
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.md }}>
        <View
          style={{
            width: 32,
            height: 32,
            borderRadius: 16,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: colorByMode('info200', 'info700'),
          }}
        >
          <Typography {...plainText} variation="semibold.title.six" style={ink}>
            {number}
          </Typography>
        </View>
        <Typography {...plainText} variation="semibold.title.six" style={[{ flex: 1 }, ink]}>
          {text}
        </Typography>
      </View>
      {children}
    </Panel>
  )
}
