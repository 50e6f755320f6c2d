import { reasonsOf } from '../../../utils/http'

/** The platform's reasons in one line, whether or not it ends them with full stops. */
export const describeRefusal = (error: unknown) =>
  reasonsOf(error)
    .map((reason) => reason.replace(/\.$/, ''))
    .join('. ')
