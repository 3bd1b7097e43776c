import { ScrollView } from 'react-native'
import { useGamificationAvatars } from '@/api-sdk/content/gamification'
import { Button, HStack, Plimsy } from '@/design-system'
import { useJoining } from '../joining/context'
import { KivoBerriesPill } from '../rewards/KivoBerriesPill'
import { useT } from '../typed'
import { ActivationCard, type ActivationCardItem } from './ActivationCard'
import { ActivationPage } from './ActivationPage'
import { PendingStep } from './PendingStep'

/** What a diligent walker may have after some weeks. */
const SAMPLE_BERRIES = 300

/** What berries buy. */
export default function Reward3Screen() {
  const t = useT()
  const { goOn } = useJoining()
  const avatars = useGamificationAvatars({})
  if (!avatars.data) return <PendingStep step="WalkActivationReward3Screen" isMissing={avatars.isError} />

  const text = (key: 'sea' | 'solidarity' | 'voucher' | 'care') =>
    t(`walkingChallenge:activation.screen7.${key}`)
  const donation = t('walkingChallenge:activation.screen7.donation')
  const shop = t('walkingChallenge:activation.screen7.shop')
  const items: ActivationCardItem[] = [
    ...avatars.data
      .filter(({ points }) => Boolean(points))
      .slice(0, 2)
      .map(({ name, portraitImage }) => ({
        picture: portraitImage,
        label: name,
        subtitle: t('walkingChallenge:activation.screen7.avatar'),
      })),
    { picture: { emoji: '🐳', backgroundColor: '$blue100' }, label: text('sea'), subtitle: donation },
    {
      picture: { emoji: '🤝', backgroundColor: '$orange100' },
      label: text('solidarity'),
      subtitle: donation,
    },
    { picture: { emoji: '🎁', backgroundColor: '$pink100' }, label: text('voucher'), subtitle: shop },
    { picture: { emoji: '🧴', backgroundColor: '$green100' }, label: text('care'), subtitle: shop },
  ]
  const title = t('walkingChallenge:activation.screen7.title')
  return (
    <ActivationPage
      picture={
        <>
          <Plimsy expression="love" size={128} />
          <HStack sx={{ marginTop: -16 }}>
            <KivoBerriesPill amount={SAMPLE_BERRIES} size="medium" shadowSetting="md" />
          </HStack>
        </>
      }
      title={title}
      subtitle={t('walkingChallenge:activation.screen7.subtitle')}
      foot={
        <Button size="lg" onPress={() => goOn('WalkActivationReward3Screen')}>
          {t('walkingChallenge:common.continue')}
        </Button>
      }
    >
      <ScrollView
        horizontal
        role="group"
        aria-label={title}
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}
      >
        <HStack role="list" gap="$px12">
          {items.map((item) => (
            <ActivationCard key={item.label} item={item} />
          ))}
        </HStack>
      </ScrollView>
    </ActivationPage>
  )
}
