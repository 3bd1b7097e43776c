import { useGamificationCharities, type GamificationCharity } from '@/api-sdk/content/gamification'
import { useListCharityContributionsByCodeQuery } from '@/api-sdk/fr/gamification'
import { BaseText, Card, CardCover, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT, type WalkNavigate } from '../../typed'
import { useStoreItems } from '../store'
import { consolidateCharities } from './charities'
import { GoalProgress } from './GoalProgress'

const PICTURE_HEIGHT = 180

/** The good causes that the members' berries go to. */
export function WalkCharities({ open }: { open: WalkNavigate }) {
  const t = useT()
  const items = useStoreItems('charities')
  const content = useGamificationCharities({})
  if (!items.data || !content.data) return <PendingSection queries={[items, content]} />

  const charities = consolidateCharities({ datoCharities: content.data, storeCharities: items.data })
  if (!charities.length)
    return (
      <BaseText align="center" color="$grey700">
        {t('walkingChallenge:exchangeScreen.empty')}
      </BaseText>
    )
  return (
    <VStack gap="$px12">
      {charities.map(({ datoCharity }) => (
        <CharityCard
          key={datoCharity.id}
          datoCharity={datoCharity}
          onPress={() => open('WalkingChallengeCharityScreen', { charityCode: datoCharity.code })}
        />
      ))}
    </VStack>
  )
}

function CharityCard({ datoCharity, onPress }: { datoCharity: GamificationCharity; onPress(): void }) {
  const contributions = useListCharityContributionsByCodeQuery(datoCharity.code).data
  return (
    <Card shadow="md" onPress={onPress}>
      <CardCover>
        <DatoImage image={datoCharity.image} width="100%" height={PICTURE_HEIGHT} />
      </CardCover>
      <VStack gap="$px8" sx={{ paddingTop: '$px12' }}>
        <BaseText weight="medium">{datoCharity.title}</BaseText>
        {/* Its own page says it when they can't be loaded. */}
        {contributions && <GoalProgress {...{ datoCharity, contributions }} />}
      </VStack>
    </Card>
  )
}
