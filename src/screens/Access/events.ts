import { analyticsEvent as event } from '../../utils/analytics'

const MY_ACCESS = 'Access tab - my access'
const GUEST_CODE = 'Access tab - Guest code'
const NEW_GUEST = 'Access tab - New Guest code form'

export const viewMyAccessEventData = event('view_my_access', 'Resident expanded my access in Access tab', MY_ACCESS)
export const editPinStartEventData = event('start_access_pin_edit', 'Resident tapped on the edit PIN cog', MY_ACCESS)
export const generateNewPinEventData = event(
  'get_random_access_pin',
  'Resident requested a random PIN for their lock',
  'Access tab - Generate PIN',
)
export const pickCodeEventData = event(
  'get_custom_access_pin',
  'Resident requested a custom PIN for their lock',
  'Access tab - Pick Custom PIN',
)
export const createGuestEventData = event(
  'start_guest_code',
  'Resident tapped on the create guest code button',
  NEW_GUEST,
)
export const editGuestCodeEventData = event('edit_guest_code', 'Resident edited an existing guest code', GUEST_CODE)
export const revokeGuestCodeEventData = event(
  'revoke_guest_code',
  'Resident revoked an existing guest code',
  GUEST_CODE,
)
export const createTempGuestEventData = event(
  'created_temp_guest',
  'Resident created a temporary guest code',
  MY_ACCESS,
)
export const creatPermGuestEventData = event(
  'created_permanent_guest',
  'Resident created a permanent guest code',
  MY_ACCESS,
)
export const createRecGuestEventData = event(
  'created_recurr_guest',
  'Resident created a recurring guest code',
  NEW_GUEST,
)
export const deliveryCodeEventData = event('created_delivery_code', 'Resident created a delivery code', NEW_GUEST)
