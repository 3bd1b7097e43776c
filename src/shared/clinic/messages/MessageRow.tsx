/*
 * Draws one row of the list: a date where `showsDate` asks for it, then the content, then the
 * assistant's presentation if the message calls for it. `Content` picks the component by the
 * message's flags. The row is memoised with `isSameLook`, which decides whether new props are
 * worth drawing.
 */
import { replaceEqualDeep } from '@tanstack/react-query'
import { memo } from 'react'
import { Box, capitalizeFirst, Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { MedicalChatNuoPresentation } from '../assistant/MedicalChatNuoPresentation'
import { formatForDateTime } from '../dates'
import { GiveFeedbackMessage } from './GiveFeedbackMessage'
import { MedicalChatQuestionBubble, type BubbleRowProps } from './MedicalChatQuestionBubble'
import type { Row } from './rows'
import { SystemMessage } from './SystemMessage'

interface Props extends BubbleRowProps {
  localeForConversation: string
}

function DayHeader({ date }: { date: Date }) {
  // Today comes from a hook and not from a prop, so `isSameLook` has no say in it.
  const words = formatForDateTime(date, useToday())
  return (
    <Text size="size12" color="grey700" textAlign="center" sx={{ marginTop: '$px16' }}>
      {capitalizeFirst(words)}
    </Text>
  )
}

function Content(props: BubbleRowProps) {
  const { row, actions, hasProfile } = props
  const { message } = row
  // The system flag goes first: a message that also has `activateRatingLink` is drawn as a system
  // line.
  if (message.system) return <SystemMessage {...{ message, actions, hasProfile }} />
  if (message.activateRatingLink)
    return <GiveFeedbackMessage message={message} onChoice={actions.onSurveyChoiceClick} />
  return <MedicalChatQuestionBubble {...props} />
}

/**
 * `replaceEqualDeep` returns its first argument when both hold the same. Functions are equal only
 * if they are the same one, so `actions` and `drawCard` must be steady or every row is drawn
 * again. NaN never equals itself, which is why `comparable` turns an invalid date into 0.
 */
const isEqual = (a: unknown, b: unknown) => replaceEqualDeep(a, b) === a

// Two dates are never found equal, but their times are.
const comparable = ({ message, ...row }: Row) => ({
  ...row,
  ...message,
  createdAt: message.createdAt.getTime() || 0,
})

/** Every refresh makes all the messages anew, so rows are compared by what they hold. */
const isSameLook = ({ row: a, ...before }: Props, { row: b, ...after }: Props) =>
  isEqual(before, after) && (a === b || isEqual(comparable(a), comparable(b)))

export const MessageRow = memo(function MessageRow({ localeForConversation, ...props }: Props) {
  // A new run or a new day gets the wider gap of `$px12`; a row that goes on with a run gets
  // `$px4`.
  const { message, showsDate, startsRun } = props.row
  return (
    <Box sx={{ paddingHorizontal: '$px16' }}>
      {showsDate && <DayHeader date={message.createdAt} />}
      <Box sx={{ marginTop: startsRun || showsDate ? '$px12' : '$px4' }}>
        <Content {...props} />
      </Box>
      {message.displayNuoPresentation && (
        <MedicalChatNuoPresentation
          localeForConversation={localeForConversation}
          onPress={props.actions.onOpenNuo}
        />
      )}
    </Box>
  )
}, isSameLook)
