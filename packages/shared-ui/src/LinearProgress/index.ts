export { iconPropsMap, LinearProgress, type LinearProgressProps } from './LinearProgress'
export { LinearProgressBase, type LinearProgressBaseProps } from './LinearProgressBase'
