import { localise } from '../../utils/localeStrings'
import { common } from '../../utils/strings'

const shared = ({ submit, error_occurred, try_again }: Record<'submit' | 'error_occurred' | 'try_again', string>) => ({
  submit,
  error_occurred,
  try_again,
})

export const localeStrings = localise(
  {
    comment: 'Comment',
    comments: 'Comments',
    comment_prevent_back: "You haven't submitted your comment. Are you sure you want to leave?",
    add_comment: 'Add Comment',
    load_more: 'Load More',
    ...shared(common.english),
  },
  {
    comment: 'Comentario',
    comments: 'Comentarios',
    comment_prevent_back: 'No has enviado tu comentario. ¿Estás seguro que quieres irte?',
    add_comment: 'Agregar Comentario',
    load_more: 'Cargar más',
    ...shared(common.spanish),
  },
)
