import { useGamificationCharities } from '@/api-sdk/content/gamification'
import { useGetPointsQuery, useListCharityContributionsByCodeQuery } from '@/api-sdk/fr/gamification'
import { Box, Button, clearToast, Screen, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StructuredText } from '@/shared/health-content/StructuredText'
import { WalkingChallengeBerriesCounter } from '../rewards/WalkingChallengeBerriesCounter'
import { useT, type WalkScreen } from '../typed'
import { consolidateCharities, missingMinimum } from './charities/charities'
import { CharityExplanation } from './charities/CharityExplanation'
import { CharityHeading } from './charities/CharityHeading'
import { Contributors } from './charities/Contributors'
import { useStoreItems } from './store'

export default function WalkingChallengeCharityScreen({
  navigation,
  route,
}: WalkScreen<'WalkingChallengeCharityScreen'>) {
  const t = useT()
  const { charityCode } = route.params
  const items = useStoreItems('charities')
  const content = useGamificationCharities({})
  const points = useGetPointsQuery({ onlyCollected: true })
  const charity = consolidateCharities({ datoCharities: content.data, storeCharities: items.data }).find(
    ({ datoCharity }) => datoCharity.code === charityCode,
  )
  const contributions = useListCharityContributionsByCodeQuery(charityCode, {
    enabled: charity !== undefined,
  })
  if (!charity || !points.data) return <PendingPage queries={[items, content, points]} mayBeGone />

  const { datoCharity, storeCharity } = charity
  const minBerries = missingMinimum(storeCharity, points.data.count)
  function give() {
    // The thanks for the last gift would lie over the sheet's own buttons.
    clearToast()
    if (minBerries) navigation.navigate('WalkingChallengeNotEnoughBerries', { minBerries })
    else navigation.navigate('WalkingChallengeExchangeConfirmationModal', { storeItemId: storeCharity.id })
  }

  return (
    // The contributors' ground goes on below the end of the list.
    <Screen.Container backgroundColor={contributions.data?.totalCount ? 'grey50' : 'white'}>
      <Screen.Nav
        backgroundColor="white"
        title={datoCharity.title}
        leftItem={<Screen.BackButton />}
        rightItem={<WalkingChallengeBerriesCounter disabled open={navigation.navigate} />}
      />
      <Screen.ScrollView>
        <Box
          sx={{ position: 'absolute', top: -1000, left: 0, right: 0, height: 1000, backgroundColor: 'white' }}
        />
        <Screen.Wrapper
          backgroundColor="white"
          style={{ borderBottomLeftRadius: 24, borderBottomRightRadius: 24 }}
        >
          <VStack gap="$px24" sx={{ paddingBottom: '$px24' }}>
            <CharityHeading
              datoCharity={datoCharity}
              onCelebrate={() =>
                navigation.navigate('WalkingChallengeCharityGoalReachedScreen', { charityCode })
              }
            />
            <StructuredText data={datoCharity.charityDescription.value} />
            <CharityExplanation datoCharity={datoCharity} />
          </VStack>
        </Screen.Wrapper>
        <Screen.Wrapper padding={{ vertical: 4 }}>
          <Contributors charityCode={charityCode} />
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Button size="lg" onPress={give}>
          {t('walkingChallenge:charityScreen.give', {
            berries: t('walkingChallenge:common.berries', { count: storeCharity.points }),
          })}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
