import { prompt } from '../../../components/Prompt'

/** Shows a text until it is dismissed. */
export const alert = (title: string, message = '') => prompt(title, message, [{ text: 'OK' }])
