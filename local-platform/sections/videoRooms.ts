import { object, text } from '../check'
import { outside } from '../router'
import { answerCall } from './liveView'

/**
 * Stands in for the service whose rooms join the panel at the building's door with a resident. Browsers enter by this call;
 * phones reach the real service through its own library.
 */
export const videoRoomRoutes = [
  outside(
    'POST /video-rooms/:name',
    { body: object({ token: text({ min: 1 }), sdp: text({ min: 1 }) }) },
    async ({ world, params, body }) => {
      const size = world.visitorHasGone ? undefined : { width: 180, height: 320 }
      const { sdp } = await answerCall(world, { call: { sessionId: params.name }, offer: body.sdp, size })
      return { sdp, participants: size ? ['visitor', 'resident'] : ['resident'] }
    },
  ),
]
