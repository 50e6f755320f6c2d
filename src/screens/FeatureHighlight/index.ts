export { useNavigateToFeatureHighlight } from './useNavigateToFeatureHighlight'
