/**
 * Screens that open by themselves over the dashboard. As long as one is still to come it stays closed: nobody should be
 * taken from the lock to read that.
 */
export const isBuilt = { SecurityAlert: false }
