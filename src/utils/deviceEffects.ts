/** A value that a scene, an automation or a schedule sets on a device. */
export interface DeviceAttributeEffect {
  device_id: number
  attribute: string
  target_state: string
}

/** One effect for each value, in their order. */
export const objectToDeviceAttributes = (
  deviceId: number,
  attributes: Readonly<Record<string, string | number | boolean>>,
): DeviceAttributeEffect[] =>
  Object.entries(attributes).map(([attribute, value]) => ({
    attribute,
    device_id: deviceId,
    target_state: String(value),
  }))
