/** A notice that the host shows at a later moment, unless the device has answered by then. */
export type DeviceScheduledMessage = { id: number; date: Date; message: string; priority: 'max' | 'high' }

/** `timeout` in milliseconds from the command. */
export const createScheduledMessage = (
  timeout: number,
  id: number,
  priority: DeviceScheduledMessage['priority'],
): DeviceScheduledMessage => ({
  id,
  date: new Date(Date.now() + timeout),
  message: 'Action failed. Please try again.',
  priority,
})

export const createScheduledMessageId = () => Math.floor(Math.random() * 9901) + 100
