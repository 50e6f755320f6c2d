/*
 * Serves a resident's cameras, their activity, the address of a recording, and live calls. Routes
 * that read a camera start from camerasOf, which gathers the cameras of those units of the
 * resident that have ring_enabled, so cameras elsewhere can't be reached here. Starting a live
 * call hands the app's offer to answerCall, which enters the call in world.liveCalls under its
 * session id. Ending looks it up there by the same id, and an unknown id ends nothing.
 */
import { int, object, text } from '../check'
import { found, Refusal, signedIn } from '../router'
import type { World } from '../world'
import { answerCall } from './liveView'
import type { Resident } from './users'

export type Camera = {
  id: number
  kind: string
  description: string
  battery_life?: number | string | null
  alerts?: { connection: 'online' | 'offline' | 'motion' | 'ringing' | string }
}

export type CameraActivity = {
  id: number | string
  created_at: string
  kind: 'ding' | 'motion' | 'on_demand'
  recording?: { status: 'ready' | string }
}

/**
 * The 401 depends on the units, not on the cameras: an enabled unit without cameras passes and
 * gives an empty list.
 */
const camerasOf = (world: World, resident: Resident) => {
  const units = world.unitsOf(resident).filter(({ detail }) => detail.ring_enabled)
  if (units.length === 0) throw new Refusal(401, 'No cameras')
  return units.flatMap(({ cameras }) => cameras)
}

/**
 * Ids are compared as text because the path gives text; live view turns its numeric device_id into
 * text first.
 */
const cameraOf = (world: World, resident: Resident, id: string) =>
  found(
    camerasOf(world, resident).find(({ camera }) => String(camera.id) === id),
    'camera',
  )

/**
 * Only lower-case hex digits match.
 */
const sessionId = text({
  matching: /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/,
  as: 'a UUID',
})

export const cameraRoutes = [
  signedIn('GET /v1/ring/devices', ({ world, resident }) => {
    const cameras = camerasOf(world, resident).map(({ camera }) => camera)
    // Whatever isn't a doorbell by the start of its kind lands in stickup_cams, so no camera drops
    // out of the answer.
    const isDoorbell = ({ kind }: Camera) => kind.startsWith('doorbell')
    return {
      devices: { doorbells: cameras.filter(isDoorbell), stickup_cams: cameras.filter((each) => !isDoorbell(each)) },
    }
  }),

  signedIn('GET /v1/ring/devices/:id', ({ world, resident, params }) => ({
    device: cameraOf(world, resident, params.id).camera,
  })),

  signedIn('GET /v1/ring/devices/:id/activity', ({ world, resident, params }) => ({
    activity: cameraOf(world, resident, params.id).activity,
  })),

  signedIn('GET /v1/ring/dings/:id/recording', ({ world, resident, params }) => {
    // The id in the path is that of an activity, not of a camera, and a recording that isn't ready
    // counts as none.
    const isRecorded = ({ id, recording }: CameraActivity) => String(id) === params.id && recording?.status === 'ready'
    const camera = camerasOf(world, resident).find(({ activity }) => activity.some(isRecorded))
    return { url: found(camera, 'recording').recordingUrl }
  }),
  // In one house the ways between the two need no help.
  signedIn('GET /v1/ring/ice-servers', () => ({ ice_servers: [] })),
  signedIn(
    'POST /v1/ring/liveview/start',
    { body: object({ session_id: sessionId, device_id: int(), sdp: text({ min: 1 }) }) },
    ({ world, resident, body }) => {
      const { camera } = cameraOf(world, resident, String(body.device_id))
      const call = { sessionId: body.session_id, deviceId: camera.id }
      return answerCall(world, { call, offer: body.sdp, size: { width: 320, height: 180 } })
    },
  ),
  signedIn('POST /v1/ring/liveview/end', { body: object({ session_id: sessionId }) }, ({ world, body }) =>
    world.liveCalls.get(body.session_id)?.end(),
  ),
]
