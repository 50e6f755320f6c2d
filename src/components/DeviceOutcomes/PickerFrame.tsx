import { DeviceConfig } from '@habitra/device-kit'
import { Chip, LiveRegion, VStack } from '@habitra/native-ui'
import type { ReactNode } from 'react'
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
      <LiveRegion role="status" text={text}>
        {text ? <Chip variation="outlined">{text}</Chip> : null}
      </LiveRegion>
      <DeviceConfig.Provider isConfigLoaded config={{ temperatureScale }}>
        {children}
      </DeviceConfig.Provider>
    </VStack>
  )
}
