import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { a11y } from '../../../utils/strings'
import { ChoiceRows } from '../ChoiceRows'
import { useCommunicationPreferencesQuery, useUpdateCommunicationPreferencesMutation } from '../queries'
import { localeStrings as menuStrings } from '../strings'
import { localeStrings } from './strings'

/** How calls from the building's door reach the resident. */
export type IntercomCommunicationType = 'video' | 'voice' | 'none'

interface VideoIntercomProps {
  /** Whether a choice is on its way to the platform. */
  isLoading: boolean
  onChange: (type: IntercomCommunicationType) => void
  value: string | undefined
}

export function VideoIntercom({ isLoading, onChange, value }: VideoIntercomProps) {
  const texts = localeStrings
  const choices = [
    {
      value: 'video',
      title: texts.video_calls,
      explanation: texts.receive_vid_calls,
      label: a11y.localeStrings.video_intercom_a11y_label,
    },
    { value: 'voice', title: texts.call_my_phone, explanation: texts.receive_phone_calls },
    {
      value: 'none',
      title: texts.no_calls,
      explanation: texts.remove_from_directory,
      label: texts.remove_from_directory,
    },
  ] as const
  return (
    <ChoiceRows
      label={menuStrings.video_intercom}
      choices={choices}
      value={choices.find((choice) => choice.value === value)?.value}
      onChange={onChange}
      disabled={isLoading}
    />
  )
}

export function VideoIntercomCommunicationPreferences() {
  const { data } = useCommunicationPreferencesQuery()
  const { mutate, isPending, isError, variables } = useUpdateCommunicationPreferencesMutation()
  // Until the record is there, the resident sees at least what they have chosen.
  const chosen = isError ? undefined : variables
  const { unavailableOffline } = useOfflineBannerContext()
  return (
    <VideoIntercom
      isLoading={isPending}
      value={(data ?? chosen)?.intercom_communication_type}
      onChange={(type) => unavailableOffline(() => mutate({ intercom_communication_type: type }))}
    />
  )
}
