export { ErrorGraphic, KnowledgeGraphic, SuccessGraphic, WarningGraphic } from './graphics'
export { Result, type ResultProps, type ResultStatus } from './Result'
