/*
 * Joins the route lists of the sections into the single list `routes`. It has no logic of its own:
 * the sections define paths, checks and handlers, and their lists are spread here one after the
 * other. A section's routes are part of `routes` only if its list is both imported and spread.
 */
import type { Route } from '../router'
import { accessRoutes } from './access'
import { activityRoutes } from './activity'
import { amenityRoutes } from './amenities'
import { automationRoutes } from './automations'
import { cameraRoutes } from './cameras'
import { communityWifiRoutes } from './communityWifi'
import { deviceRoutes } from './devices'
import { hubRoutes } from './hubs'
import { notificationRoutes } from './notifications'
import { packageRoutes } from './packages'
import { phoneRoutes } from './phone'
import { sceneRoutes } from './scenes'
import { securitySystemRoutes } from './securitySystem'
import { serviceRequestRoutes } from './serviceRequests'
import { sessionRoutes } from './sessions'
import { socketRoutes } from './socket'
import { statusPageRoutes } from './statusPage'
import { supportRoutes } from './support'
import { unitRoutes } from './units'
import { uploadRoutes } from './uploads'
import { userRoutes } from './users'
import { videoRoomRoutes } from './videoRooms'
import { workOrderRoutes } from './workOrders'

/**
 * The lists are copied once, when this module loads, so a route added to a section's list
 * afterwards wouldn't show up here.
 */
export const routes: Route[] = [
  ...sessionRoutes,
  ...userRoutes,
  ...unitRoutes,
  ...deviceRoutes,
  ...hubRoutes,
  ...accessRoutes,
  ...sceneRoutes,
  ...automationRoutes,
  ...securitySystemRoutes,
  ...cameraRoutes,
  ...videoRoomRoutes,
  ...notificationRoutes,
  ...activityRoutes,
  ...serviceRequestRoutes,
  ...workOrderRoutes,
  ...packageRoutes,
  ...amenityRoutes,
  ...supportRoutes,
  ...communityWifiRoutes,
  ...phoneRoutes,
  ...statusPageRoutes,
  ...socketRoutes,
  ...uploadRoutes,
]
