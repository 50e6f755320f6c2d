export {
  getDeviceEventsQueryKey,
  useCreateScheduleMutation,
  useDeleteScheduleMutation,
  useDeviceEventsQuery,
  usePatchScheduleMutation,
} from './queries'
