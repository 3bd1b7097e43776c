import { Emoji } from '@/design-system'
import { useIsCoveredToday } from '../../../policy/useMyCoverPeriod'
import { useT } from '../../../typed'
import { BaseCard } from './BaseCard'

const TAGS = ['sickness', 'pediatry', 'skin', 'prescription'] as const

export function LiviCard({ onPress }: { onPress?: () => void }) {
  const t = useT()
  const included = {
    icon: 'RoundedCheck',
    title: t('app:triageMedicalConversation.video.traits.included'),
  } as const
  const isIncluded = useIsCoveredToday()
  return (
    <BaseCard
      image={<Emoji visual="EmojiconPhoneTelemed" size={60} />}
      title={t('app:triageMedicalConversation.video.livi.title')}
      traits={[
        { icon: 'Calendar', title: t('app:triageMedicalConversation.video.traits.from6toMidnight') },
        ...(isIncluded ? [included] : []),
      ]}
      tags={TAGS.map((tag) => t(`app:triageMedicalConversation.video.tags.${tag}`))}
      onPress={onPress}
    />
  )
}
