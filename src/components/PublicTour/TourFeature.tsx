import { Typography, VStack } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'

/** What the app can do, in a picture and a line. */
export const TourFeature = ({ text, children }: PropsWithChildren<{ text: string }>) => (
  <VStack align="center" spacing={40}>
    {children}
    <Typography variation="semibold.title.four" aria-level={1} style={{ textAlign: 'center', paddingHorizontal: 16 }}>
      {text}
    </Typography>
  </VStack>
)
