import { Form, useFieldValue, useFormDirty, useIsFormSubmitting } from '@habitra/forms'
import { ListItemContainer, ListItemValue, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { endOfDay, isValid, parseISO, startOfDay, subDays } from 'date-fns'
import { useRef, useState, type Ref } from 'react'
import { ScrollView, View } from 'react-native'
import { date, object } from 'yup'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { FormDatePickerField, FormListItemSwitch } from '../../components/FormFields'
import { useHeaderRightSubmit } from '../../components/HeaderSubmit'
import type { ActivityRoutes, StackNavigation } from '../../components/navigation'
import { useBottomTabInsets } from '../../components/TabBar'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useToday } from '../../hooks/useToday'
import { lastingDay } from '../../utils/dates'
import { listByName } from '../../utils/devices'
import { returnTo } from '../../utils/returnTo'
import { common } from '../../utils/strings'
import type { ActivityFeedParams } from '../../utils/units'
import { localeStrings } from './strings'

/** The filters, and beside them the switches under the ids of their devices. */
interface Values extends Omit<ActivityFeedParams, 'start' | 'end' | 'deviceIds'> {
  [deviceId: number]: boolean | undefined
  start?: Date
  end?: Date
}

/** Chooses the period and the devices of the home's feed. */
export function ActivityFeedFilters() {
  const { colors, spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  const { dispatch } = useNavigation<StackNavigation<ActivityRoutes>>()
  const { start, end, deviceIds, ...others } = useRoute<RouteProp<ActivityRoutes, 'ActivityFeedFilters'>>().params
  const { data: devices } = useUnitDevicesQuery({ select: listByName })
  const guard = useRef<PreventBackHandle>(null)
  // A device that comes or goes later must not begin the form again, edits included.
  const [shown, setShown] = useState(deviceIds)
  if (!shown && devices) setShown(devices.map(({ id }) => id))
  const initialValues: Values = {
    ...others,
    start: lastingDay(parseISO(start)),
    end: lastingDay(parseISO(end)),
    ...Object.fromEntries((shown ?? []).map((id) => [String(id), true])),
  }

  const apply = (values: Values) => {
    if (!values.start || !values.end) return
    const params: ActivityFeedParams = {
      ...withoutSwitches(values),
      start: startOfDay(values.start).toISOString(),
      end: endOfDay(values.end).toISOString(),
      deviceIds: devices ? devices.map(({ id }) => id).filter((id) => values[id] === true) : deviceIds,
    }
    guard.current?.leave(() =>
      dispatch(returnTo<ActivityRoutes>('ActivityFeedTabNavigator', { screen: 'ActivityFeed', params })),
    )
  }
  return (
    <Form enableReinitialize initialValues={initialValues} validationSchema={createSchema()} onSubmit={apply}>
      <ScrollView
        style={{ backgroundColor: colors.pageBackground }}
        contentContainerStyle={{ paddingTop: spacing.md, paddingBottom: bottom }}
      >
        <ActivityFeedFiltersForm guard={guard} deviceData={devices} />
      </ScrollView>
    </Form>
  )
}

const withoutSwitches = (values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([name]) => !/^\d+$/.test(name))) as Omit<Values, number>

const createSchema = () =>
  object({
    start: date().required(localeStrings.please_select_start_date),
    end: date().required(localeStrings.please_select_end_date),
  })

interface FormProps {
  guard: Ref<PreventBackHandle>
  deviceData: ReturnType<typeof listByName> | undefined
}

function ActivityFeedFiltersForm({ guard, deviceData }: FormProps) {
  const { spacing } = useTheme()
  const today = new Date(useToday())
  const earliest = subDays(today, 30)
  const start = useFieldValue<Date | undefined>('start')
  const end = useFieldValue<Date | undefined>('end')
  const isDirty = useFormDirty()
  const isSubmitting = useIsFormSubmitting()
  useHeaderRightSubmit()
  const { starting_date_label, ending_date_label } = common.localeStrings
  return (
    <>
      <View style={{ gap: spacing.md, paddingHorizontal: spacing.md }}>
        <FormDatePickerField
          name="start"
          label={starting_date_label}
          minDate={earliest}
          maxDate={isValid(end) ? end : today}
        />
        <FormDatePickerField
          name="end"
          label={ending_date_label}
          minDate={isValid(start) ? start : earliest}
          maxDate={today}
        />
        <Typography role="heading" aria-level={2} variation="semibold.body.large" color="primary">
          {localeStrings.devices_to_show}
        </Typography>
      </View>
      <View>
        {deviceData?.map(({ id, name }) => (
          <ListItemContainer
            key={id}
            rightDetail={<FormListItemSwitch name={String(id)} label={name} disabled={isSubmitting} />}
            style={{ backgroundColor: 'transparent' }}
          >
            <ListItemValue>{name}</ListItemValue>
          </ListItemContainer>
        ))}
      </View>
      <PreventBackDialog
        ref={guard}
        hasUnsavedChanges={isDirty && !isSubmitting}
        message={localeStrings.prevent_back_dialog}
      />
    </>
  )
}
