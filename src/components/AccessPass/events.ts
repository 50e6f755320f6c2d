/** Where a card stands, for analytics. */
const getUiElement = (isAccessTab: boolean, maker: string) =>
  `${isAccessTab ? 'Access tab' : 'Dashboard'} - ${maker} BLE pass`

/**
 * uiElement tells the two places of a card apart: with isAccessTab true it reads "Access tab -
 * Salto BLE pass", otherwise "Dashboard - Salto BLE pass".
 */
export const saltoEvents = (isAccessTab: boolean) => {
  const uiElement = getUiElement(isAccessTab, 'Salto')
  return {
    used: { name: 'ble_credential_used', description: 'Resident tapped operate on Salto BLE pass', uiElement },
    failed: { name: 'ble_error', description: 'Resident received an error - Salto BLE pass', uiElement },
  }
}

/**
 * One error at a reader is logged under two names, "received" with the user and property added and
 * "failed" without them. The latter shares its name, "ble_error", with Salto failures.
 */
export const waveLynxEvents = (isAccessTab: boolean) => {
  const uiElement = getUiElement(isAccessTab, 'Wavelynx')
  return {
    used: { name: 'ble_credential_used', description: 'Resident operated on Wavelynx BLE pass', uiElement },
    received: { name: 'wavelynx_error', description: 'Received error from WaveLynx', uiElement },
    failed: { name: 'ble_error', description: 'Resident received an error - Wavelynx BLE pass', uiElement },
  }
}
