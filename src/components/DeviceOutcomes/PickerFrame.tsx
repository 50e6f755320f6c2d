import { DeviceConfig } from '@habitra/device-kit'
import { Chip, VStack } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useTemperatureScale } from '../../hooks/temperatureScale'

interface PickerFrameProps {
  /** What is chosen, in a line; none when it is empty. */
  text: string
  children: ReactNode
}

/** What stands around the controls of a device that choose a state and send nothing. */
export function PickerFrame({ text, children }: PickerFrameProps) {
  const temperatureScale = useTemperatureScale()
  return (
    <VStack align="center" width="100%">
      <View role="status">{text ? <Chip variation="outlined">{text}</Chip> : null}</View>
      <DeviceConfig.Provider isConfigLoaded config={{ temperatureScale }}>
        {children}
      </DeviceConfig.Provider>
    </VStack>
  )
}
