import { Form, FormSubmit, useFormValues } from '@habitra/forms'
import { Typography, useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useRef, type ReactNode, type Ref } from 'react'
import { View } from 'react-native'
import type { AnyObjectSchema } from 'yup'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { useHeaderLeftBack } from '../../components/HeaderOptions'
import { KeyboardScrollView } from '../../components/KeyboardScrollView'
import type { LeakAlertRoutes, StackNavigation } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { ScreenFoot } from '../../components/ScreenFoot'
import { useSuccessBanner } from '../../utils/banners'
import { common } from '../../utils/strings'
import type { WorkOrderAnswer } from './api'
import { useUpdateWorkOrder } from './queries'
import { localeStrings } from './strings'

interface AnswerFormProps<Values> {
  question: string
  validationSchema: AnyObjectSchema
  toAnswer: (values: Values) => WorkOrderAnswer
  /** Thanks for the answer, which can't be given again. */
  next: 'ConfirmLeakConfirmation' | 'FalseLeakAlertConfirmation'
  /** In short, for whoever has left the form meanwhile. */
  thanks: string
  canSubmit?: (values: Values) => boolean
  children: ReactNode
}

/** What both answers to a leak have in common. */
export function AnswerForm<Values extends object>({
  question,
  validationSchema,
  toAnswer,
  next,
  thanks,
  canSubmit,
  children,
}: AnswerFormProps<Values>) {
  const { colors, spacing } = useTheme()
  const { reset, isFocused } = useNavigation<StackNavigation<LeakAlertRoutes>>()
  const { params } = useRoute<RouteProp<LeakAlertRoutes, 'ConfirmLeak' | 'FalseLeakAlert'>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: update } = useUpdateWorkOrder(params)
  const showSuccess = useSuccessBanner()
  const guard = useRef<PreventBackHandle>(null)
  useHeaderLeftBack({})

  const send = async (values: Values) => {
    try {
      await update(toAnswer(values))
    } catch {
      return // The mutation has told the resident, who can try again.
    }
    const thank = () => reset({ index: 0, routes: [{ name: next }] })
    // Whoever has left the form meanwhile stays where they are.
    if (!guard.current) showSuccess(thanks)
    else if (isFocused()) guard.current.leave(thank)
    else thank()
  }
  return (
    <Form validationSchema={validationSchema} onSubmit={(values: Values) => unavailableOffline(() => send(values))}>
      <KeyboardScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={{ flexGrow: 1 }}>
        <View style={{ flexGrow: 1, gap: spacing.md, padding: spacing.md }}>
          <Typography aria-level={2} variation="semibold.title.four">
            {question}
          </Typography>
          {children}
        </View>
        <Foot guard={guard} canSubmit={canSubmit} />
      </KeyboardScrollView>
    </Form>
  )
}

function Foot<Values extends object>({
  guard,
  canSubmit = () => true,
}: Pick<AnswerFormProps<Values>, 'canSubmit'> & { guard: Ref<PreventBackHandle> }) {
  const values = useFormValues()
  const hasAnswer = Object.values(values).some((value) => (Array.isArray(value) ? value.length > 0 : Boolean(value)))
  return (
    <ScreenFoot>
      {/* Also while the answer is on its way: it may fail, and is then needed again. */}
      <PreventBackDialog ref={guard} hasUnsavedChanges={hasAnswer} message={localeStrings.prevent_back} />
      <FormSubmit label={common.localeStrings.submit} disabled={!canSubmit(values as Values)} />
    </ScreenFoot>
  )
}
