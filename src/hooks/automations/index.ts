export {
  useAutomations,
  useCreateAutomation,
  useDeleteAutomation,
  useGoneAutomations,
  useUpdateAutomation,
} from './queries'
