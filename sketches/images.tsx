/*
 * Shows three upload fields in two forms. Gallery and plan start empty in one `Form`, whose
 * current values `Held` prints in a status region; portrait lives in a `Formik` of its own and
 * starts from an inline SVG instead of an uploaded picture.
 */
import { Form, FormImageUploadField, useFieldValue } from '@habitra/forms'
import { FormikImageUploadField, Typography } from '@habitra/native-ui'
import { Formik } from 'formik'
import { ScrollView, View } from 'react-native'

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="1000"><rect width="1000" height="1000" fill="teal"/><circle cx="500" cy="400" r="200" fill="gold"/></svg>`

/** A gallery, a single picture, and one of fixed shape that came from another address. */
export default function Images() {
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <Form initialValues={{}} onSubmit={() => undefined}>
        <FormImageUploadField name="gallery" label="Gallery" maxSize={1024} multiple />
        <FormImageUploadField name="plan" label="Plan" />
        <Held />
      </Form>
      <Formik
        initialValues={{ portrait: `data:image/svg+xml,${encodeURIComponent(drawing)}` }}
        onSubmit={() => undefined}
      >
        <FormikImageUploadField name="portrait" label="Portrait" aspectRatio={1} required />
      </Formik>
    </ScrollView>
  )
}

/** What the form would send. */
function Held() {
  // Both fields start undefined, so a missing gallery counts as empty and a missing plan adds
  // nothing. The text skips the first 38 characters of an address's path, which leaves
  // `-/crop/300x200/0,0/` for a picture of that size.
  const gallery = useFieldValue<string[]>('gallery') ?? []
  const plan = useFieldValue<string>('plan')
  return (
    <View role="status">
      {[...gallery, ...(plan ? [plan] : [])].map((url) => (
        <Typography key={url}>{new URL(url).pathname.slice(38)}</Typography>
      ))}
    </View>
  )
}
