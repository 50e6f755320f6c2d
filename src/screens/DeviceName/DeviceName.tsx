/*
 * Lets the resident change one device's name in a form with a single field. The route gives the id
 * and a title, and the device record, once read, gives the name that the form starts with. A
 * submit passes the offline check and then save, which sends the name if it was touched and leaves
 * through the guard. DeviceNameForm is a component of its own because its hooks read the form
 * around them, which DeviceName itself draws and so couldn't read.
 */
import { Form, FormTextInputField, useFormDirty } from '@habitra/forms'
import { useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useRef, type Ref } from 'react'
import { View } from 'react-native'
import { object, string } from 'yup'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { useHeaderRightSubmit } from '../../components/HeaderSubmit'
import { DeviceGone } from '../../components/MessageScreen'
import type { RouteParams } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { StartCover } from '../../components/SendingCover'
import { useEditedDevice } from '../../hooks/devices'
import { useEdits } from '../../hooks/useEdits'
import { useFreshStart } from '../../hooks/useFreshStart'
import { isTouched } from '../../utils/edits'
import { useRenameDeviceMutation } from './queries'
import { localeStrings } from './strings'

/** Gives a device a new name. */
export function DeviceName() {
  const { colors, spacing } = useTheme()
  const { id, title } = useRoute<RouteProp<RouteParams, 'DeviceName'>>().params
  // The age of the record counts, too.
  const query = useEditedDevice(id, { notifyOnChangeProps: undefined })
  // When isReady turns from false to true, the form's key changes with it. The form is then built
  // anew and takes its initial value from the record, not from the title.
  const { record: device, isReady } = useFreshStart(query)
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: rename } = useRenameDeviceMutation(id)
  const guard = useRef<PreventBackHandle>(null)
  // Until the record is there, the title from the route stands in for the name.
  const startName = device?.name ?? title
  const toEdit = useEdits(startName)

  const save = async (values: { name: string }) => {
    const name = values.name.trim()
    try {
      // Left as it was, the name is whatever another phone has made of it.
      if (isTouched(toEdit(name))) await rename(name)
    } catch {
      return // The mutation has told the resident, who can try again.
    }
    guard.current?.leave()
  }
  // Read successfully and still without a record: the device is gone. While the reading is under
  // way or has failed, the form's branch is drawn instead.
  if (query.isSuccess && !query.data) return <DeviceGone id={id} />
  return (
    <View style={{ flex: 1, padding: spacing.md, backgroundColor: colors.pageBackground }}>
      <StartCover isReady={isReady}>
        <Form
          // What stands there until then takes no focus.
          key={String(isReady)}
          initialValues={{ name: startName }}
          validationSchema={createSchema()}
          onSubmit={(values: { name: string }) => unavailableOffline(() => save(values))}
        >
          <DeviceNameForm guard={guard} isReady={isReady} />
        </Form>
      </StartCover>
    </View>
  )
}

/**
 * Spaces alone don't count as a name: '   ' is trimmed to '' and refused. save trims again for
 * itself, so ' Hall ' is sent as 'Hall'.
 */
const createSchema = () => object({ name: string().trim().required(localeStrings.name_validation_error) })

interface DeviceNameFormProps {
  guard: Ref<PreventBackHandle>
  isReady: boolean
}

export function DeviceNameForm({ guard, isReady }: DeviceNameFormProps) {
  const hasChanged = useFormDirty()
  useHeaderRightSubmit()
  return (
    <>
      <FormTextInputField
        name="name"
        label={localeStrings.name}
        submitOnEnter
        textInputProps={{ autoFocus: isReady }}
      />
      <PreventBackDialog ref={guard} hasUnsavedChanges={hasChanged} message={localeStrings.device_name_prevent_back} />
    </>
  )
}
