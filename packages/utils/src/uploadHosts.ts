/** Where the upload service takes files and where it serves them: origins, which the app fills in from its settings. */
export const uploadHosts = { api: '', cdn: '' }
