import { Form, useFieldValue, useIsFormSubmitting, useSubmitForm, type FormSubmitHelpers } from '@habitra/forms'
import type { FlatListQueryResult } from '@habitra/hooks'
import { ArrowUp } from '@habitra/icons'
import {
  Banner,
  Button,
  drawEach,
  FloatingActionButton,
  LiveRegion,
  plainText,
  Skeleton,
  Typography,
  useTheme,
  WhileLoading,
} from '@habitra/native-ui'
import { firstCharacter, rememberFocus } from '@habitra/utils'
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { object, string } from 'yup'
import { crashReporting } from '../../bridges/crashReporting'
import { useRelativeTimestamp } from '../../hooks/language'
import { Avatar } from '../Avatar'
import { PreventFormBackDialog } from '../Dialogs'
import { FormCounterTextareaField } from '../FormFields'
import { InlineRetry } from '../MessageScreen'
import { EndOfForm, UnsentText } from '../UnsentText'
import { localeStrings } from './strings'

/** What comments on service requests and on packages have in common. */
export interface Comment {
  id: string | number
  text: string
  created_at: string
  created_by: { display_name: string }
}

interface CommentsProps {
  list: Pick<
    FlatListQueryResult<Comment>,
    'data' | 'isLoading' | 'error' | 'hasNextPage' | 'totalRecords' | 'onEndReached' | 'onRefresh'
  >
  /** Throws when the comment could not be sent. Absent when no comments can be added. */
  send?: (payload: { text: string }) => Promise<unknown>
  /** Tells a resident who is just writing a comment why no more can be added. */
  closedText?: string
  /** Of the button for older comments. */
  loadMoreText?: string
  /** Gets the unsent text when the comments leave the screen, for instance because their record was deleted. */
  onEnd?: (unsent: string) => void
}

const MAX_LENGTH = 300

/** What residents and staff have written, and a field to add to it. Stands at the foot of a record's screen. */
export function Comments({ list, send, closedText, loadMoreText = localeStrings.load_more, onEnd }: CommentsProps) {
  const { spacing } = useTheme()
  const submit = async (payload: { text: string }, { reset }: FormSubmitHelpers) => {
    if (!send) return
    try {
      await send(payload)
    } catch {
      return // The mutation has told the resident, whose text is still there.
    }
    reset()
  }
  return (
    <View style={{ gap: spacing.md, marginTop: spacing.xxl }}>
      <Heading count={list.totalRecords} />
      <Form initialValues={{ text: '' }} validationSchema={createSchema()} onSubmit={submit}>
        {send ? <AddCommentForm /> : <ClosedForm reason={closedText} />}
        <EndOfForm name="text" onEnd={onEnd} />
        <PreventFormBackDialog message={localeStrings.comment_prevent_back} />
      </Form>
      <Entries {...list} loadMoreText={loadMoreText} />
    </View>
  )
}

const createSchema = () => object({ text: string().label(localeStrings.comment).max(MAX_LENGTH) })

function Heading({ count }: { count: number }) {
  const { colors, colorByMode, spacing } = useTheme()
  return (
    // A screen reader tells the new count: the comment that was sent has arrived.
    <LiveRegion
      role="status"
      text={count > 0 && `${localeStrings.comments} ${count}`}
      style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs }}
    >
      <Typography role="heading" aria-level={2} variation="semibold.title.five" color="primary">
        {localeStrings.comments}
      </Typography>
      {count > 0 && (
        <View
          style={{
            minWidth: 20,
            paddingHorizontal: 6,
            borderRadius: 10,
            alignItems: 'center',
            backgroundColor: colorByMode('gray600', 'gray400'),
          }}
        >
          <Typography style={{ fontSize: 10, lineHeight: 20, color: colors.textTitleInverse }}>{count}</Typography>
        </View>
      )}
    </LiveRegion>
  )
}

function AddCommentForm() {
  const { colors, colorByMode, spacing } = useTheme()
  const isEmpty = !useFieldValue<string>('text')
  const isSubmitting = useIsFormSubmitting()
  const submit = useSubmitForm()
  const disabled = isEmpty || isSubmitting
  const color = disabled ? colorByMode('gray400', 'gray600') : colors.primary
  // Once a comment was sent the field is empty, so the button stays disabled: the keyboard then goes on in the field.
  const giveFocusBack = useRef<() => void>(undefined)
  useEffect(() => {
    if (!isSubmitting) giveFocusBack.current?.()
  }, [isSubmitting])
  const send = () => {
    giveFocusBack.current = rememberFocus()
    submit()
  }
  return (
    <View style={{ flexDirection: 'row', alignItems: 'flex-end', gap: spacing.sm }}>
      <View style={{ flex: 1 }}>
        <FormCounterTextareaField
          name="text"
          label={localeStrings.add_comment}
          maxLength={MAX_LENGTH}
          textInputProps={{ style: { height: 120 } }}
        />
      </View>
      <FloatingActionButton
        icon={ArrowUp}
        variation="outlined"
        size="xsmall"
        aria-label={localeStrings.submit}
        disabled={disabled}
        iconProps={{ color }}
        // Level with the text box, below which the field keeps a line free for an error.
        style={{ borderColor: color, marginBottom: 24 }}
        onPress={send}
      />
    </View>
  )
}

function ClosedForm({ reason }: { reason: string | undefined }) {
  const text = useFieldValue<string>('text')
  const { spacing } = useTheme()
  if (!text) return null
  return (
    <View style={{ gap: spacing.sm }}>
      <Banner color="info" border={false}>
        {reason}
      </Banner>
      <UnsentText text={text} />
    </View>
  )
}

function Entries({
  data,
  isLoading,
  error,
  hasNextPage,
  onEndReached,
  onRefresh,
  loadMoreText,
}: CommentsProps['list'] & { loadMoreText: string }) {
  if (isLoading && error) return <InlineRetry error={error} onRetry={() => void onRefresh()} />
  if (isLoading) {
    return (
      <WhileLoading>
        <LoadingCommentItem />
      </WhileLoading>
    )
  }
  return (
    <View>
      {drawEach(data, (comment) => (
        <CommentItem key={comment.id} item={comment} />
      ))}
      {hasNextPage && (
        <Button variation="outlined" onPress={onEndReached}>
          {loadMoreText}
        </Button>
      )}
    </View>
  )
}

function CommentItem({ item: { text, created_at, created_by } }: { item: Comment }) {
  const author = created_by.display_name || '—'
  const { colorByMode, spacing } = useTheme()
  const time = useRelativeTimestamp(created_at)
  return (
    <View style={{ flexDirection: 'row', gap: spacing.sm, marginBottom: spacing.xxl }}>
      <Avatar size="small" text={getInitials(author)} />
      <View style={{ flex: 1 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs }}>
          <View style={{ flexShrink: 1 }}>
            <crashReporting.Masked>
              <Typography {...plainText} variation="semibold.title.five" numberOfLines={1}>
                {author}
              </Typography>
            </crashReporting.Masked>
          </View>
          <Typography
            variation="regular.body.small"
            style={{ flexShrink: 0, color: colorByMode('gray600', 'gray400') }}
          >
            {time}
          </Typography>
        </View>
        <Typography>{text}</Typography>
      </View>
    </View>
  )
}

/** Of the first and the last name. */
function getInitials(name: string) {
  const names = name.split(' ')
  return firstCharacter(names[0]) + (names.length > 1 ? firstCharacter(names.at(-1)) : '')
}

function LoadingCommentItem() {
  const { spacing } = useTheme()
  return (
    <View style={{ flexDirection: 'row', gap: spacing.sm, marginBottom: spacing.xxl }}>
      <Skeleton circle width={32} />
      <View style={{ flex: 1, gap: spacing.xxs }}>
        {[200, 300, 300].map((width, index) => (
          <Skeleton key={index} textVariation="regular.body.medium" width={width} style={{ maxWidth: '100%' }} />
        ))}
      </View>
    </View>
  )
}
