import { DeviceActions } from '@habitra/device-kit'
import { DeviceContactSensor, DeviceMotionSensor } from '@habitra/device-kit/details'
import { useTheme, VStack } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { actionButtonProps, getOutcomeProps } from '../../../components/DeviceOutcomes'
import { device as texts } from '../../../utils/strings'
import type { CauseControlProps } from './DeviceCausePicker'

/** Other sensors set nothing off. */
export function Sensor({ sensorType, ...props }: CauseControlProps) {
  if (sensorType === 'motion') return <MotionSensor {...props} />
  return sensorType === 'contact' ? <ContactSensor {...props} /> : null
}

type SensorProps = Omit<CauseControlProps, 'sensorType'>

function MotionSensor(props: SensorProps) {
  const { no_motion, motion } = texts.localeStrings
  return (
    <Choice attribute="motion_binary" labels={[no_motion, motion]} onChange={props.onChange}>
      <DeviceMotionSensor {...getOutcomeProps('motionSensor', props)} />
    </Choice>
  )
}

function ContactSensor(props: SensorProps) {
  const { contact, no_contact } = texts.localeStrings
  return (
    <Choice attribute="contact_broken" labels={[contact, no_contact]} onChange={props.onChange}>
      <DeviceContactSensor {...getOutcomeProps('contactSensor', props)} />
    </Choice>
  )
}

interface ChoiceProps extends Pick<CauseControlProps, 'onChange'> {
  attribute: string
  /** What the sensor reports while the attribute is false, and while it is true. */
  labels: [string, string]
  children: ReactNode
}

function Choice({ attribute, labels: [whenFalse, whenTrue], onChange, children }: ChoiceProps) {
  const { spacing } = useTheme()
  const actions = [
    { label: whenFalse, onPress: () => onChange(attribute, false) },
    { label: whenTrue, onPress: () => onChange(attribute, true) },
  ]
  return (
    <VStack align="center" width="100%">
      {children}
      <View style={{ width: '100%', padding: spacing.md }}>
        <DeviceActions actions={actions} props={actionButtonProps} />
      </View>
    </VStack>
  )
}
