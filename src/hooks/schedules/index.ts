export {
  getDeviceEventsQueryKey,
  useCreateScheduleMutation,
  useDeleteScheduleMutation,
  useDeviceEventsQuery,
  usePatchScheduleMutation,
  type ScheduleChange,
} from './queries'
