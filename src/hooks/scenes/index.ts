export { showNonPreferredScenes, showPreferredScenes, useFilteredScenes } from './preferredScenes'
export {
  getScenesByUnitQueryKey,
  scenesByUnitQueryKey,
  useCreateSceneMutation,
  useDeleteSceneMutation,
  useExecuteSceneMutation,
  useGetSceneByID,
  useGoneScenes,
  usePatchSceneMutation,
  useScenesByUnitQuery,
} from './queries'
