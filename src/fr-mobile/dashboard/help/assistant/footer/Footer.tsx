import { useRef } from 'react'
import type { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsOfficeOpenQuery } from '@/api-sdk/fr/insurance/support'
import { Box, useKeepToastsAbove } from '@/design-system'
import { moveFocus } from '@/platform/focus'
import { ContactStep, useContact } from '../conversation/contact'
import type { Services } from '../conversation/turn'
import { AnotherQuestionHint } from './AnotherQuestionHint'
import { EndOrRestartButtons, FollowupChannelButtons, SatisfactionButtons } from './buttons'
import { MessageForm } from './MessageForm'

interface Props {
  services: Services
  onClose(): void
}

function Choice({ onClose, ...props }: Props & { onChosen(): void }) {
  switch (useContact(({ step }) => step)) {
    case ContactStep.SelectSatisfaction:
      return <SatisfactionButtons {...props} />
    case ContactStep.SelectFollowupChannel:
      return <FollowupChannelButtons {...props} />
    case ContactStep.SelectEndOrRestart:
      return <EndOrRestartButtons {...props} onClose={onClose} />
    case ContactStep.WriteMessageOrSelectSatisfaction:
      return (
        <>
          <SatisfactionButtons {...props} />
          <AnotherQuestionHint />
        </>
      )
    default:
      return null
  }
}

const writingSteps: ContactStep[] = [
  ContactStep.WriteMessage,
  ContactStep.WriteMessageOrSelectSatisfaction,
  ContactStep.WriteUnsatisfiedMessage,
]

/** What the member can do now. While the assistant is at work, that is nothing. */
export function Footer(props: Props) {
  const step = useContact((state) => state.step)
  const isBusy = useContact((state) => state.isBusy)
  const { bottom } = useSafeAreaInsets()
  const keepToastsAbove = useKeepToastsAbove()
  // Known before the member chooses a channel, so that no choice goes under the finger.
  useIsOfficeOpenQuery()
  const isWriting = writingSteps.includes(step)
  // It outlasts the buttons, and keeps the keyboard's place when they go.
  const place = useRef<View>(null)
  return (
    <Box
      ref={place}
      tabIndex={-1}
      onLayout={keepToastsAbove}
      style={{ outlineStyle: 'solid', outlineWidth: 0 }}
      sx={{ paddingBottom: bottom }}
    >
      {(isWriting || !isBusy) && (
        <Box
          sx={{
            gap: '$px12',
            paddingVertical: '$px12',
            paddingHorizontal: '$px16',
            borderTopWidth: 1,
            borderColor: 'grey100',
          }}
        >
          {!isBusy && <Choice {...props} onChosen={() => moveFocus(place.current)} />}
          {isWriting && <MessageForm services={props.services} />}
        </Box>
      )}
    </Box>
  )
}
