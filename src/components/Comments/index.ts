export { Comments, UnsentComment, type Comment } from './Comments'
