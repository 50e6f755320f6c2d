import { toDevice } from '@habitra/device-kit/fixtures'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import type { ScheduleEvent } from '../../utils/automations'
import { emptySchedule } from '../../utils/automations/testSchedule'
import { ScheduleProvider, useSchedule } from './ScheduleContext'

const device = toDevice('entry_control', { locked: 'true' })

const schedule = (name: string, time: string): ScheduleEvent => ({
  ...emptySchedule,
  name,
  time_cause: { time, repeat_on: ['Monday'] },
  device_attribute_effects: [{ device_id: device.id, attribute: 'locked', target_state: 'true' }],
})

test.each([
  ['stay when only its name is new', schedule('b', '07:00:00'), 9, true],
  ['stay when the record holds what was sent before them, though no reply said so', schedule('b', '08:00:00'), 9, true],
  ['stay when somebody else has changed the same', schedule('b', '12:00:00'), 9, true],
])('edits %s', (_why, read, hour, hasUnsavedChanges) => {
  let stored = schedule('a', '07:00:00')
  const wrapper = ({ children }: PropsWithChildren) => (
    <ScheduleProvider device={device} existingSchedule={stored}>
      {children}
    </ScheduleProvider>
  )
  const { result, rerender } = renderHook(useSchedule, { wrapper })
  act(() => result.current.setTime({ hour: 8, minute: 0 }))
  act(() => result.current.markAsSent())
  act(() => result.current.setTime({ hour: 9, minute: 0 }))
  stored = read
  rerender(undefined)
  expect(result.current.scheduleData.time_cause.time?.hour).toBe(hour)
  expect(result.current.hasUnsavedChanges).toBe(hasUnsavedChanges)
})
