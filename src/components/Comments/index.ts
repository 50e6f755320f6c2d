export { Comments, type Comment } from './Comments'
