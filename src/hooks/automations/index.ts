export { useAutomations, useCreateAutomation, useDeleteAutomation, useUpdateAutomation } from './queries'
