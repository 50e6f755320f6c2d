export {
  getDeviceEventsQueryKey,
  useCreateScheduleMutation,
  useDeleteScheduleMutation,
  useDeviceEventsQuery,
  usePatchScheduleMutation,
  useRenewSchedulesMutation,
  type ScheduleChange,
} from './queries'
