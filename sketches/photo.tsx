/*
 * Puts a camera field into a form and shows the field's value next to it. The line follows the
 * form's state, so a photo appears there without being sent.
 */
import { Form, useFieldValue } from '@habitra/forms'
import { Typography, type PickedImage } from '@habitra/native-ui'
import { View } from 'react-native'
import { FormCameraField } from '../src/screens/ServiceRequests/CameraField/FormCameraField'

/** A request for service with a photo. */
export default function Photo() {
  return (
    <View style={{ padding: 16, gap: 24 }}>
      <Form initialValues={{}} onSubmit={() => undefined}>
        <FormCameraField name="photos" label="Photos" options={{ includeBase64: true }} />
        <Held />
      </Form>
    </View>
  )
}

/** What the form would send. */
function Held() {
  // Has to be rendered inside the Form whose value it reads. With no photos the line is empty.
  const photos = useFieldValue<PickedImage[]>('photos')
  return (
    <Typography role="status">
      {photos?.map(({ type, width, height, base64 }) => `${type} ${width} × ${height}, ${base64?.length} letters`)}
    </Typography>
  )
}
