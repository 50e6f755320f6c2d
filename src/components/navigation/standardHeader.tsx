import type { StackOptions } from './options'
import { ToolkitHeader } from './ToolkitHeader'

/** An Android phone's own header takes a touch only on a button's icon itself, not beside it. */
export const standardHeader: StackOptions = { header: (props) => <ToolkitHeader {...props} /> }
