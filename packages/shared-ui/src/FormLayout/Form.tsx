import { createContext, useContext, type PropsWithChildren } from 'react'

interface FormLayout {
  width?: number
}

export const FormContext = createContext<FormLayout>({})

export const useFormContext = () => useContext(FormContext)

/** Tells all that stands in it how wide the form is. What is typed into a form is the business of `@habitra/forms`. */
export const Form = ({ width, children }: PropsWithChildren<FormLayout>) => (
  <FormContext value={{ width }}>{children}</FormContext>
)
