import { Form, FormImageUploadField, useFieldValue } from '@habitra/forms'
import { FormikImageUploadField, ImageUploadField, Typography } from '@habitra/native-ui'
import { Formik } from 'formik'
import { ScrollView, View } from 'react-native'

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="1000"><rect width="1000" height="1000" fill="teal"/><circle cx="500" cy="400" r="200" fill="gold"/></svg>`

/** A gallery, a single picture of fixed shape that came from another address, and one that can't be changed. */
export default function Images() {
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <Form initialValues={{}} onSubmit={() => undefined}>
        <FormImageUploadField name="gallery" label="Gallery" maxSize={1024} multiple />
        <Held />
      </Form>
      <Formik
        initialValues={{ portrait: `data:image/svg+xml,${encodeURIComponent(drawing)}` }}
        onSubmit={() => undefined}
      >
        <FormikImageUploadField name="portrait" label="Portrait" aspectRatio={1} required />
      </Formik>
      <ImageUploadField label="Plan" onFilesChange={() => undefined} disabled />
    </ScrollView>
  )
}

/** What the form would send. */
function Held() {
  const gallery = useFieldValue<string[]>('gallery') ?? []
  return (
    <View role="status">
      {gallery.map((url) => (
        <Typography key={url}>{new URL(url).pathname.slice(38)}</Typography>
      ))}
    </View>
  )
}
