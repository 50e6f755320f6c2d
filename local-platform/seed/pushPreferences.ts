/** Title and description by key; the app groups the switches by their titles. */
const titles: Record<string, [title: string, description: string]> = {
  push_alerts: ['Alerts', 'Leaks and other urgent matters in your home'],
  push_security_alerts: ['Security Alerts', 'Your security system was triggered'],
  push_stuck_codes: ['Stuck Codes', 'A code has not reached its lock'],
  push_guest_codes: ['Guest Codes', 'A guest used their code'],
  push_maintenance: ['Maintenance', 'Maintenance staff entered your home'],
  push_ring_ding: ['Ring Alert', 'Somebody rang the doorbell'],
  push_ring_motion: ['Ring Motion Alert', 'A camera saw motion'],
  push_ring_battery: ['Ring Low Battery Alert', 'A camera needs charging'],
  push_service_request_created: ['Service Request Created', 'A request was opened for your home'],
  push_service_request_closed: ['Service Request Closed', 'A request was completed'],
  push_service_request_comment: ['Service Request Comment Created', 'Staff commented on your request'],
  push_service_request_reopened: ['Service Request Reopened', 'A request was opened again'],
  push_broadcast: ['Community Broadcast Received', 'News from your community'],
  push_package_received: ['Package Received', 'A package is waiting for you'],
  push_package_comment: ['Package Comment Received', 'Staff commented on your package'],
  push_amenity_upcoming: ['Upcoming Amenity Reservation', 'Your reservation starts soon'],
  push_amenity_canceled: ['Amenity Reservation Canceled', 'A reservation was canceled'],
  push_safety_control_settings: ['Safety Control Settings', 'The thermostat left its safe range'],
  push_humidity_control_settings: ['Humidity Control Settings', 'The humidity left its range'],
}

/**
 * Makes one switch for each key in `titles`, in the order written there, all of them turned on. A
 * new preference therefore needs only a new entry above. The list and its objects are built on
 * each call, and `createResident` calls this once for each resident, so turning a switch off for
 * one resident leaves the others as they were. The titles are copied into each record, which means
 * that a changed text reaches only residents created after it, not those already in a running
 * world.
 */
export const pushPreferences = () =>
  Object.entries(titles).map(([preference, [title, description]]) => ({
    preference,
    enabled: true,
    title,
    description,
  }))
