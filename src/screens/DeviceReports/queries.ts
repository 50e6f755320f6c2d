import { useToldMutation } from '../../hooks/useToldMutation'
import { isUnanswered } from '../../utils/http'
import { common } from '../../utils/strings'
import { submitDeviceReport } from './api'
import { localeStrings } from './strings'

/** A failure shows a banner. */
export const useSubmitDeviceReportMutation = () =>
  useToldMutation({
    subject: 'device-report',
    mutationFn: submitDeviceReport,
    // Nobody can ask the platform for its reports.
    failed: (error) =>
      isUnanswered(error)
        ? { text: localeStrings.may_have_arrived, dismissBelow: true }
        : common.localeStrings.error_submitting_form,
  })
