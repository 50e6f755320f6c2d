export { CircularProgress, type CircularProgressProps } from './CircularProgress'
export { CircularProgressBase, type CircularProgressBaseProps } from './CircularProgressBase'
