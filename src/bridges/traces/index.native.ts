import { getPerformance, trace } from '@react-native-firebase/perf'
import { optionalService } from '../firebase'
import type { Traces } from './types'

const service = optionalService(() => getPerformance())
const unreported = { start: async () => undefined, stop: async () => undefined }

export const traces: Traces = {
  create: (name) => (service ? trace(service, name) : unreported),
}
