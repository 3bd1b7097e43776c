import type { GamificationCharity } from '@/api-sdk/content/gamification'
import { useListCharityContributionsByCodeQuery } from '@/api-sdk/fr/gamification'
import { BaseText, Card, HeadingNext, HStack, VStack } from '@/design-system'
import { formatAmountWithCurrency } from '@/foundation/money'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT } from '../../typed'
import { progressOf } from './charities'
import { GoalProgress } from './GoalProgress'

interface Props {
  datoCharity: GamificationCharity
  /** Only once the goal is reached. */
  onCelebrate(): void
}

/** Who receives the berries, and how far they are from the goal. */
export function CharityHeading({ datoCharity, onCelebrate }: Props) {
  const t = useT()
  const query = useListCharityContributionsByCodeQuery(datoCharity.code)
  const contributions = query.data
  const isReached = contributions && progressOf(datoCharity, contributions) === 1
  return (
    <VStack gap="$px12">
      <DatoImage image={datoCharity.image} width="100%" preserveAspectRatio style={{ borderRadius: 24 }} />
      <HeadingNext level="h1" size="md">
        {datoCharity.title}
      </HeadingNext>
      <HStack gap="$px8" sx={{ alignItems: 'center' }}>
        <DatoImage image={datoCharity.logo} width={24} showBlurHash={false} />
        <BaseText size="$text200" color="$grey700" sx={{ flexShrink: 1 }}>
          <BaseText size="$text200" weight="medium">
            {datoCharity.charityName}
          </BaseText>
          {contributions &&
            ` • ${t('walkingChallenge:exchangeScreen.sections.charity.contributors', {
              count: contributions.totalCount,
            })}`}
        </BaseText>
      </HStack>
      {contributions ? (
        <Card onPress={isReached ? onCelebrate : undefined}>
          <HStack gap="$px8" sx={{ justifyContent: 'space-between', marginBottom: '$px8' }}>
            <BaseText weight="medium">{t('walkingChallenge:charityScreen.objective')}</BaseText>
            <BaseText weight="medium">{formatAmountWithCurrency(datoCharity.amount)}</BaseText>
          </HStack>
          <GoalProgress {...{ datoCharity, contributions }} />
        </Card>
      ) : (
        <PendingSection queries={[query]} />
      )}
    </VStack>
  )
}
