/** The rules and names of all countries are large: they load with the first number, and only by this way. */
export const loadPhoneNumbers = () => import('./phoneNumbers')

export type PhoneNumbers = Awaited<ReturnType<typeof loadPhoneNumbers>>
