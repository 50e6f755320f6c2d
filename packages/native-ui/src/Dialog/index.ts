export * from './Dialogs'
