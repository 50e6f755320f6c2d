import { Form, FormFileUploadField, useFieldValue } from '@habitra/forms'
import { FileUploadField, FormikFileUploadField, Typography, type UploadFileItem } from '@habitra/native-ui'
import { Formik } from 'formik'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'

/** What a resident attaches: the papers of a lease, one form for the office, and one that can't be changed. */
export default function Uploads() {
  const [signed, setSigned] = useState<UploadFileItem[]>([])
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <Form initialValues={{}} onSubmit={() => undefined}>
        <FormFileUploadField name="papers" label="Papers" accept={['.pdf', '.docx']} maxSize={1024} multiple />
        <Held />
      </Form>
      <Formik initialValues={{ form: '' }} onSubmit={() => undefined}>
        <FormikFileUploadField name="form" label="Form" required />
      </Formik>
      <FileUploadField label="Signed" files={signed} onFilesChange={setSigned} disabled />
    </ScrollView>
  )
}

/** What the form would send. */
function Held() {
  const papers = useFieldValue<string[]>('papers') ?? []
  return (
    <View role="status">
      {papers.map((url) => (
        <Typography key={url}>{new URL(url).pathname.split('/').pop()}</Typography>
      ))}
    </View>
  )
}
