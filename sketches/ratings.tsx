/*
 * Shows five rating controls in one form and two disabled ones below it. Each entry of the list
 * becomes a form field whose value and setter go to the control, and the form's values are printed
 * as JSON, so a choice can be read in the status.
 */
import { FacesRating, Form, FormField, FormHelpers, LikeButtonGroup, Rating } from '@habitra/forms'
import { Typography } from '@habitra/native-ui'
import { ScrollView } from 'react-native'

/**
 * The name serves as React key, form field and label, so it must be unique.
 */
const fields = [
  { name: 'visit', draw: Rating },
  { name: 'half', draw: (props: RatingProps) => <Rating {...props} precision={0.5} size="large" /> },
  { name: 'mood', draw: FacesRating },
  { name: 'article', draw: LikeButtonGroup },
  { name: 'answer', draw: (props: RatingProps) => <LikeButtonGroup {...props} variant="button" color="successText" /> },
]

interface RatingProps {
  label: string
  value?: number
  onSelected: (value: number) => void
}

/**
 * A value that is not a number reaches the control as undefined; half begins with one, 2.5.
 */
export default function Ratings() {
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      <Form initialValues={{ half: 2.5 }}>
        <FormHelpers>{({ values }) => <Typography role="status">{JSON.stringify(values)}</Typography>}</FormHelpers>
        {fields.map(({ name, draw: Field }) => (
          <FormField key={name} name={name}>
            {({ value, setValue }) => (
              <Field label={name} value={typeof value === 'number' ? value : undefined} onSelected={setValue} />
            )}
          </FormField>
        ))}
      </Form>
      <Rating label="closed" value={2} disabled onSelected={() => {}} />
      <FacesRating label="closed mood" value={3} disabled onSelected={() => {}} />
    </ScrollView>
  )
}
