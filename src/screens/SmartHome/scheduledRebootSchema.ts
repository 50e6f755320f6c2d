import { number, object, string, type InferType } from 'yup'

const schema = object({ unitId: number().required(), date: string().required() })

export type ScheduledReboot = InferType<typeof schema>

export const scheduledRebootSchema = schema.nullable().defined()
