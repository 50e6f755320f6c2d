/*
 * Lays out a form in titled sections, with its actions at the end. The sections only arrange; the
 * values belong to the form around them, under the names of the fields.
 */
import { Form, FormActions, FormSection, FormSections, FormSubmit, FormTextInputField, FormTitle } from '@habitra/forms'
import { Typography } from '@habitra/native-ui'
import { ScrollView } from 'react-native'

/**
 * Last Name and Note have no initial value. The second section passes an element as its title
 * where the first passes a string.
 */
export default function FormPage() {
  return (
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      <FormTitle>Your home</FormTitle>
      <Form initialValues={{ name: 'Ada' }}>
        <FormSections title="Visitors" subtitle="Whom the door lets in, and what they are told.">
          <FormSection title="Guest" subtitle="As the front desk will greet them.">
            <FormTextInputField name="name" label="First Name" />
            <FormTextInputField name="lastName" label="Last Name" />
          </FormSection>
          <FormSection title={<Typography>A heading of its own</Typography>}>
            <FormTextInputField name="note" label="Note" />
          </FormSection>
          <FormActions>
            <FormSubmit label="Invite" />
          </FormActions>
        </FormSections>
      </Form>
    </ScrollView>
  )
}
