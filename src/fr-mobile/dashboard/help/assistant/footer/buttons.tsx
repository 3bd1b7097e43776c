import { FollowupChannelType } from '@/api-sdk/fr/help/automatedAnswers'
import { usePhoneSupportHasHotlineAccessQuery } from '@/api-sdk/fr/phone-support/hotline'
import { Button, HStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { isBuilt, useT } from '../../../../typed'
import { chooseChannel, rateAnswer, restart } from '../conversation/actions'
import { currentContact } from '../conversation/contact'
import type { Services } from '../conversation/turn'

interface Choice {
  label: string
  onPress(): void
}

const Choices = ({ choices }: { choices: Choice[] }) => (
  <HStack gap="$px12" sx={{ flexWrap: 'wrap' }}>
    {choices.map(({ label, onPress }) => (
      <Button key={label} variant="secondary" sx={{ flexGrow: 1 }} onPress={onPress}>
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

export function SatisfactionButtons({ services }: { services: Services }) {
  const t = useT()
  const track = useTrackChoice()
  function rate(isSatisfied: boolean) {
    track(isSatisfied ? 'member_satisfied' : 'member_not_satisfied')
    void rateAnswer(services, isSatisfied)
  }
  return (
    <Choices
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

export function FollowupChannelButtons({ services }: { services: Services }) {
  const t = useT()
  const track = useTrackChoice()
  const { data: hotline } = usePhoneSupportHasHotlineAccessQuery(services.userId)
  const { followupChannels } = currentContact().params
  const channels = followupChannels?.length ? followupChannels : [FollowupChannelType.Email]
  const labels = {
    email: t('app:automatedAnswer.common.multipleFollowupChannels.email'),
    chat: t('app:automatedAnswer.common.multipleFollowupChannels.chat'),
    callback: t('app:automatedAnswer.common.multipleFollowupChannels.callbackMemberAction'),
  }

  function choose(channel: FollowupChannelType) {
    const content = contentOf[channel]
    if (content) track(content)
    void chooseChannel(services, channel, hotline?.hasHotlineAccess ?? false)
  }

  return (
    <Choices
      choices={channels
        .filter((channel) => channel !== FollowupChannelType.Callback || isBuilt('CallCareForm'))
        .map((channel) => ({ label: labels[channel], onPress: () => choose(channel) }))}
    />
  )
}

export function EndOrRestartButtons({ services, onClose }: { services: Services; onClose(): void }) {
  const t = useT()
  return (
    <Choices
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
