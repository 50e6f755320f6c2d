import { localise } from '../../utils/localeStrings'
import { common } from '../../utils/strings'

export const localeStrings = localise(
  {
    comment: 'Comment',
    comments: 'Comments',
    comment_prevent_back: "You haven't submitted your comment. Are you sure you want to leave?",
    add_comment: 'Add Comment',
    load_more: 'Load More',
    submit: common.english.submit,
  },
  {
    comment: 'Comentario',
    comments: 'Comentarios',
    comment_prevent_back: 'No has enviado tu comentario. ¿Estás seguro que quieres irte?',
    add_comment: 'Agregar Comentario',
    load_more: 'Cargar más',
    submit: common.spanish.submit,
  },
)
