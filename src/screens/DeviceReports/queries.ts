import { useMutation } from '@tanstack/react-query'
import { useRetryErrorBanner } from '../../utils/banners'
import { common } from '../../utils/strings'
import { submitDeviceReport } from './api'

/** A failure shows a banner. */
export function useSubmitDeviceReportMutation() {
  const { showError, withdrawError } = useRetryErrorBanner()
  return useMutation({
    mutationFn: submitDeviceReport,
    onMutate: () => withdrawError(),
    onError: () => showError(common.localeStrings.error_submitting_form),
  })
}
