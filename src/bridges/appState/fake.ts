import { fakeEvent } from '../fakes'
import type { AppState, AppStatus } from './types'

export type { AppStatus } from './types'

const changes = fakeEvent<AppStatus>()

export const appState = { changes, onChange: changes.listen } satisfies AppState & { changes: typeof changes }
