import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, useKeepToastsAbove } from '@/design-system'
import { ContactStep, useContact } from '../conversation/contact'
import type { Services } from '../conversation/turn'
import { AnotherQuestionHint } from './AnotherQuestionHint'
import { EndOrRestartButtons, FollowupChannelButtons, SatisfactionButtons } from './buttons'
import { MessageForm } from './MessageForm'

interface Props {
  services: Services
  onClose(): void
}

function Choice({ services, onClose }: Props) {
  switch (useContact(({ step }) => step)) {
    case ContactStep.SelectSatisfaction:
      return <SatisfactionButtons services={services} />
    case ContactStep.SelectFollowupChannel:
      return <FollowupChannelButtons services={services} />
    case ContactStep.SelectEndOrRestart:
      return <EndOrRestartButtons services={services} onClose={onClose} />
    case ContactStep.WriteMessageOrSelectSatisfaction:
      return (
        <>
          <SatisfactionButtons services={services} />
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
  const isWriting = writingSteps.includes(step)
  return (
    <Box onLayout={keepToastsAbove} sx={{ paddingBottom: bottom }}>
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
          {!isBusy && <Choice {...props} />}
          {isWriting && <MessageForm services={props.services} />}
        </Box>
      )}
    </Box>
  )
}
