export const english = {
  back: 'Back',
  next: 'Next',
  submit: 'Submit',
  submitting: 'Submitting',
  progress: 'Progress',
  step: (step: number, total: number) => `Step ${step} of ${total}`,
  allDone: 'All steps done',
}

export const spanish: typeof english = {
  back: 'Atrás',
  next: 'Siguiente',
  submit: 'Enviar',
  submitting: 'Enviando',
  progress: 'Progreso',
  step: (step, total) => `Paso ${step} de ${total}`,
  allDone: 'Todos los pasos están listos',
}
