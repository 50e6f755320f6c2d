export { ManageDashboard } from './ManageDashboard'
export { ManageScenes } from './ManageScenes'
