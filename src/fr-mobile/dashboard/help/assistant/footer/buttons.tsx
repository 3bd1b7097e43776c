import { FollowupChannelType } from '@/api-sdk/fr/help/automatedAnswers'
import { useIsOfficeOpenQuery } from '@/api-sdk/fr/insurance/support'
import { Button, HStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { chooseChannel, rateAnswer, restart } from '../conversation/actions'
import { currentContact } from '../conversation/contact'
import type { Services } from '../conversation/turn'

interface Props {
  services: Services
  /** The pressed button is about to go. */
  onChosen(): void
}

interface Choice {
  label: string
  onPress(): void
}

const Choices = ({ choices, onChosen }: { choices: Choice[] } & Pick<Props, 'onChosen'>) => (
  <HStack gap="$px12" sx={{ flexWrap: 'wrap' }}>
    {choices.map(({ label, onPress }) => (
      <Button
        key={label}
        variant="secondary"
        sx={{ flexGrow: 1 }}
        onPress={() => {
          onPress()
          onChosen()
        }}
      >
        {label}
      </Button>
    ))}
  </HStack>
)

function useTrackChoice() {
  const { trackEvent } = useTracking()
  return (content: string) =>
    trackEvent({ name: 'button_clicked', properties: { name: 'automated_answers', content } })
}

export function SatisfactionButtons({ services, onChosen }: Props) {
  const t = useT()
  const track = useTrackChoice()
  function rate(isSatisfied: boolean) {
    track(isSatisfied ? 'member_satisfied' : 'member_not_satisfied')
    void rateAnswer(services, isSatisfied)
  }
  return (
    <Choices
      onChosen={onChosen}
      choices={[
        { label: t('app:automatedAnswer.common.satisfiedMemberAction'), onPress: () => rate(true) },
        { label: t('app:automatedAnswer.common.unsatisfiedMemberAction'), onPress: () => rate(false) },
      ]}
    />
  )
}

/** The call has a button of its own in the conversation, which tracks its press. */
const contentOf: Partial<Record<FollowupChannelType, string>> = {
  email: 'async_message',
  chat: 'chat_with_expert',
}

export function FollowupChannelButtons({ services, onChosen }: Props) {
  const t = useT()
  const track = useTrackChoice()
  const { followupChannels } = currentContact().params
  const { data: isOfficeOpen } = useIsOfficeOpenQuery()
  const labels = {
    email: t('app:automatedAnswer.common.multipleFollowupChannels.email'),
    chat: t('app:automatedAnswer.common.multipleFollowupChannels.chat'),
    callback: t('app:automatedAnswer.common.multipleFollowupChannels.callbackMemberAction'),
  }

  // The question would wait in a chat that nobody answers before the next day.
  const isOpen = (channel: FollowupChannelType) =>
    channel !== FollowupChannelType.Chat || isOfficeOpen !== false
  const channels = (followupChannels ?? []).filter((channel) => channel in labels && isOpen(channel))

  function choose(channel: FollowupChannelType) {
    const content = contentOf[channel]
    if (content) track(content)
    void chooseChannel(services, channel)
  }

  return (
    <Choices
      onChosen={onChosen}
      choices={(channels.length ? channels : [FollowupChannelType.Email]).map((channel) => ({
        label: labels[channel],
        onPress: () => choose(channel),
      }))}
    />
  )
}

export function EndOrRestartButtons({ services, onChosen, onClose }: Props & { onClose(): void }) {
  const t = useT()
  return (
    <Choices
      onChosen={onChosen}
      choices={[
        { label: t('app:automatedAnswer.common.closeMemberAction'), onPress: onClose },
        {
          label: t('app:automatedAnswer.common.restartMemberAction'),
          onPress: () => void restart(services),
        },
      ]}
    />
  )
}
