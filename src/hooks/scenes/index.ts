export { showNonPreferredScenes, showPreferredScenes, useFilteredScenes } from './preferredScenes'
export {
  getScenesByUnitQueryKey,
  scenesByUnitQueryKey,
  useCreateSceneMutation,
  useDeleteSceneMutation,
  useExecuteSceneMutation,
  useGetSceneByID,
  usePatchSceneMutation,
  useScenesByUnitQuery,
} from './queries'
