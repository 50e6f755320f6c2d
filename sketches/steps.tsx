/*
 * Spreads one form over three steps and collects what is submitted. The hook takes the step
 * definitions and returns props for the container and the indicator, while each group of fields
 * names the step it belongs to.
 */
import {
  FormButtonGroup,
  FormSteps,
  FormStepFields,
  FormStepsIndicator,
  FormTextInputField,
  useFormSteps,
} from '@habitra/forms'
import { Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { View } from 'react-native'
import { number, object, string } from 'yup'

const floors = [
  { label: 'Ground', value: 0 },
  { label: 'First', value: 1 },
]

/**
 * Each value must equal the step prop of a group of fields below. Each schema covers just its own
 * step's field, so a step can be checked before the later ones are filled in.
 */
const steps = [
  { label: 'Guest', value: 'guest', validationSchema: object({ name: string().required('Who is coming?') }) },
  { label: 'Floor', value: 'floor', validationSchema: object({ floor: number() }), initialValues: { floor: 0 } },
  { label: 'Message', value: 'message', validationSchema: object({ note: string() }), initialValues: { note: '' } },
]

export default function Steps() {
  const [sent, setSent] = useState<unknown[]>([])
  const { formStepsProps, formStepsIndicatorProps } = useFormSteps({
    steps,
    // Appends rather than replaces, so a second submission would show as a second entry.
    onSubmit: (values) => setSent([...sent, values]),
  })
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <FormSteps {...formStepsProps}>
        <FormStepsIndicator {...formStepsIndicatorProps} includeNavigation />
        <FormStepFields step="guest">
          <FormTextInputField name="name" label="Name" submitOnEnter />
        </FormStepFields>
        <FormStepFields step="floor">
          <FormButtonGroup name="floor" label="Floor" options={floors} />
        </FormStepFields>
        <FormStepFields step="message">
          <FormTextInputField name="note" label="Note" submitOnEnter />
        </FormStepFields>
      </FormSteps>
      <Typography role="status">{JSON.stringify(sent)}</Typography>
    </View>
  )
}
