import type { StackOptions } from './options'
import { ToolkitHeader } from './ToolkitHeader'

export const standardHeader: StackOptions = { header: (props) => <ToolkitHeader {...props} /> }
