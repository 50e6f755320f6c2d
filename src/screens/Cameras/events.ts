import { analyticsEvent } from '../../utils/analytics'

export const liveViewClicked = analyticsEvent(
  'ring_live_view_clicked',
  'User clicked Live View Button on Ring Device',
  'Ring Device - Live View Button',
)
export const recordingClicked = analyticsEvent(
  'ring_video_recording_clicked',
  'User clicked on a Recorded Video item on Ring Device',
  'Ring Device - Recorded Video',
)
