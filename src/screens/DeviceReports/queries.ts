import { useMutation } from '@tanstack/react-query'
import { useErrorBanner } from '../../utils/banners'
import { isUnanswered } from '../../utils/http'
import { common } from '../../utils/strings'
import { submitDeviceReport } from './api'
import { localeStrings } from './strings'

/** A failure shows a banner. */
export function useSubmitDeviceReportMutation() {
  const { showError, withdrawError } = useErrorBanner()
  return useMutation({
    mutationFn: submitDeviceReport,
    onMutate: () => withdrawError(),
    // Nobody can ask the platform for its reports.
    onError: (error) =>
      isUnanswered(error)
        ? showError(localeStrings.may_have_arrived, { dismissBelow: true })
        : showError(common.localeStrings.error_submitting_form),
  })
}
