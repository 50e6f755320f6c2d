import { Form, FormTextInputField, useFormDirty } from '@habitra/forms'
import { useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useRef, type Ref } from 'react'
import { View } from 'react-native'
import { object, string } from 'yup'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { useHeaderRightSubmit } from '../../components/HeaderSubmit'
import type { RouteParams } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useRenameDeviceMutation } from './queries'
import { localeStrings } from './strings'

/** Gives a device a new name. */
export function DeviceName() {
  const { colors, spacing } = useTheme()
  const { id, title } = useRoute<RouteProp<RouteParams, 'DeviceName'>>().params
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: rename } = useRenameDeviceMutation()
  const guard = useRef<PreventBackHandle>(null)

  const save = async ({ name }: { name: string }) => {
    try {
      await rename({ id, name: name.trim() })
    } catch {
      return // The mutation has told the resident, who can try again.
    }
    guard.current?.leave()
  }
  return (
    <View style={{ flex: 1, padding: spacing.md, backgroundColor: colors.pageBackground }}>
      <Form
        initialValues={{ name: title }}
        validationSchema={createSchema()}
        onSubmit={(values: { name: string }) => unavailableOffline(() => save(values))}
      >
        <DeviceNameForm guard={guard} />
      </Form>
    </View>
  )
}

const createSchema = () => object({ name: string().trim().required(localeStrings.name_validation_error) })

export function DeviceNameForm({ guard }: { guard: Ref<PreventBackHandle> }) {
  const hasChanged = useFormDirty()
  useHeaderRightSubmit()
  return (
    <>
      <FormTextInputField name="name" label={localeStrings.name} submitOnEnter textInputProps={{ autoFocus: true }} />
      <PreventBackDialog ref={guard} hasUnsavedChanges={hasChanged} message={localeStrings.device_name_prevent_back} />
    </>
  )
}
