import { FormRadioGroup, FormSwitch, useFieldValue, useFormActions } from '@habitra/forms'
import { FlatListItemSeparator, plainText, StaticTextField, Typography, useTheme } from '@habitra/native-ui'
import { useEffect, useEffectEvent, useRef, type ReactNode, type Ref } from 'react'
import { View } from 'react-native'
import { InfoDrawer } from '../../../components/BottomDrawer'
import { PreventFormBackDialog, type PreventBackHandle } from '../../../components/Dialogs'
import { FormCounterTextareaField } from '../../../components/FormFields'
import { useHeaderRightSubmit } from '../../../components/HeaderSubmit'
import { FormSelectField } from '../../../components/SelectField'
import { useGetUrgentRequestAllowed } from '../../../hooks/persona'
import { useCurrentUnitListType } from '../../../hooks/units'
import { a11y, common } from '../../../utils/strings'
import { within } from '../../../utils/timeLimit'
import { FormCameraField } from '../CameraField/FormCameraField'
import type { ServiceRequestCategoryIndex } from '../categories'
import type { ServiceRequestCategory } from '../records'
import { AppointmentFields } from './AppointmentFields'
import { MAX_DESCRIPTION, MAX_INSTRUCTIONS } from './newRequestValues'
import { localeStrings } from './strings'
import type { ServiceRequestSchedulingPreferences } from './useGetServiceRequestsLocation'
import { WarningCard } from './WarningCard'

interface NewRequestFormProps {
  index: ServiceRequestCategoryIndex
  serviceRequestsLocation: ServiceRequestSchedulingPreferences
  /** The request is on its way from another screen. */
  isSending: boolean
  guard: Ref<PreventBackHandle>
}

export function NewRequestForm({ index, serviceRequestsLocation, isSending, guard }: NewRequestFormProps) {
  const { categoryOptions, subcategoryOptions } = useSelectFieldsOptions(index)
  useSending(isSending)
  const submit = a11y.localeStrings.submit_new_sr_a11y_label
  const picking = useRef<Promise<unknown>>(undefined)
  const waitForPhoto = () => within(LONGEST_PICKING, Promise.resolve(picking.current)).catch(() => {})
  useHeaderRightSubmit({ 'aria-label': submit, accessibilityHint: submit }, waitForPhoto)
  const { location, enter_any_time, contact_first } = common.localeStrings
  const required = { required: true, requiredText: localeStrings.required }
  return (
    <>
      <PreventFormBackDialog ref={guard} message={localeStrings.sr_create_prevent_back} />
      <Group title={localeStrings.what_type_of_request} info={<RequestTypes />}>
        <FormRadioGroup
          name="workspace_id"
          aria-label={localeStrings.what_type_of_request}
          inline
          items={[
            { label: localeStrings.maintenance, value: 'work-order' },
            { label: localeStrings.administrative, value: 'resident-issue' },
          ]}
        />
      </Group>
      <FormSelectField
        name="category_id"
        label={localeStrings.service_category}
        options={categoryOptions}
        {...required}
      />
      {subcategoryOptions.length > 0 && (
        <FormSelectField name="subcategory_id" label={localeStrings.service_subcategory} options={subcategoryOptions} />
      )}
      <FormCounterTextareaField
        name="objective_text"
        label={localeStrings.description}
        maxLength={MAX_DESCRIPTION}
        {...required}
      />
      <StaticTextField label={location} value={localeStrings.my_residence} clearable={false} />
      {serviceRequestsLocation.showAppointmentPreferenceFields && (
        <Group title={localeStrings.appointment_preference} info={<AboutAppointments />}>
          <AppointmentFields preferences={serviceRequestsLocation} />
        </Group>
      )}
      <Group title={localeStrings.entry_preference}>
        <FormRadioGroup
          name="entry_permission"
          aria-label={localeStrings.entry_preference}
          inline
          items={[
            { label: enter_any_time, value: 'anytime' },
            { label: contact_first, value: 'contactFirst' },
          ]}
        />
      </Group>
      <FormCounterTextareaField
        name="entry_instructions"
        label={localeStrings.entry_instructions}
        maxLength={MAX_INSTRUCTIONS}
      />
      <FormCameraField
        name="photos"
        label={localeStrings.add_photo}
        options={{ includeBase64: true }}
        onPicking={(promise) => {
          picking.current = promise
        }}
      />
      <Urgency />
    </>
  )
}

/** Milliseconds. A photo that takes longer to be made small says itself that it comes too late. */
const LONGEST_PICKING = 10_000

const categoryToOption = ({ id, display_names }: ServiceRequestCategory) => ({ label: display_names.en, value: id })

/** What can be chosen for the type and the category in the form; a choice that goes with another one is taken back. */
function useSelectFieldsOptions({ categoriesByWorkspaceId, subcategoriesByParentId }: ServiceRequestCategoryIndex) {
  const workspace = useFieldValue<string>('workspace_id') ?? ''
  const category = useFieldValue<string | null>('category_id')
  const subcategory = useFieldValue<string | null>('subcategory_id')
  const { addValues } = useFormActions()
  const categories = categoriesByWorkspaceId.get(workspace) ?? []
  const subcategories = (category && subcategoriesByParentId.get(category)) || []

  const isGone = Boolean(category) && !categories.some(({ id }) => id === category)
  const isSubcategoryGone = Boolean(subcategory) && !subcategories.some(({ id }) => id === subcategory)
  const takeBack = useEffectEvent(() => {
    if (isGone) addValues({ category_id: null, subcategory_id: null })
    else if (isSubcategoryGone) addValues({ subcategory_id: null })
  })
  useEffect(() => takeBack(), [isGone, isSubcategoryGone])
  return {
    categoryOptions: categories.map(categoryToOption),
    subcategoryOptions: subcategories.map(categoryToOption),
  }
}

/** Holds the form as if it were sending itself. */
function useSending(isSending: boolean) {
  const { setSubmitting } = useFormActions()
  const hold = useEffectEvent(setSubmitting)
  useEffect(() => {
    if (!isSending) return
    hold(true)
    return () => hold(false)
  }, [isSending])
}

function Group({ title, info, children }: { title: string; info?: ReactNode; children: ReactNode }) {
  const { spacing } = useTheme()
  return (
    <View style={{ gap: spacing.sm }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs }}>
        <Typography {...plainText} variation="semibold.title.five" color="textCaption">
          {title}
        </Typography>
        {info}
      </View>
      {children}
    </View>
  )
}

const RequestTypes = () => (
  <InfoDrawer aria-label={localeStrings.more_about_sr_types}>
    <Explanation title={localeStrings.maintenance_title} text={localeStrings.maintenance_text} />
    <FlatListItemSeparator />
    <Explanation title={localeStrings.administrative_title} text={localeStrings.administrative_text} />
  </InfoDrawer>
)

const AboutAppointments = () => (
  <InfoDrawer aria-label={a11y.localeStrings.appointment_preference_a11y_label}>
    <Explanation title={localeStrings.appointment_preference} text={localeStrings.cant_guarantee_appointments} />
  </InfoDrawer>
)

function Explanation({ title, text }: { title: string; text: string }) {
  const { spacing } = useTheme()
  return (
    <View style={{ gap: spacing.xs, paddingVertical: spacing.md }}>
      <Typography variation="semibold.title.four" aria-level={2}>
        {title}
      </Typography>
      <Typography>{text}</Typography>
    </View>
  )
}

function Urgency() {
  const isAllowed = useGetUrgentRequestAllowed()
  const ownText = useCurrentUnitListType()?.urgent_request_custom_copy
  const hasCategory = Boolean(useFieldValue('category_id'))
  if (!isAllowed) return null
  return (
    <>
      <WarningCard>{ownText || localeStrings.default_urgent_message}</WarningCard>
      <FormSwitch name="is_emergency" label={localeStrings.urgent_request} disabled={!hasCategory} />
    </>
  )
}
