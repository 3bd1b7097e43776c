import { useState } from 'react'
import {
  useContractInfoQuery,
  useCurrentOrLastCoverageInfoQuery,
  useFlexbenStatusQuery,
  useUpgradeDependentsCoverageMutation,
} from '@/api-sdk/be/cover'
import type { BeContractInfo, CoverageModule } from '@/api-sdk/be/records/contract'
import { Alert, Button, ListItem, Text, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { formatStringList } from '@/foundation/strings'
import { useToday } from '@/foundation/today'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { hasCoverToExtend } from '../../../member/coverageStatus'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { useBeNavigation, useT } from '../../../typed'
import { mapCoveragesToHealthCoverage } from '../../coverage/catalogue/coverageItem'
import { ContributionTable } from '../../family/ContributionTable'
import { showsShares } from '../../family/add/steps'
import { useTitleFromCoverages } from '../../family/coverages'
import { shareOf } from '../../family/participation'
import { useFamily } from '../useFamily'

export default function UpgradeFamilyCoverageScreen() {
  const t = useT()
  const { query: family } = useFamily()
  const today = useToday()
  const contract = useContractInfoQuery({})
  const coverage = useCurrentOrLastCoverageInfoQuery()
  const flexben = useFlexbenStatusQuery()
  // The reloaded contract no longer offers what was bought, also when the answer to that was lost. Meanwhile neither
  // another plan nor the lack of one may take its place.
  const [chosen, setChosen] = useState<CoverageModule>()
  const offer = chosen ?? contract.data?.additionalCoverageModules[0]

  if (!contract.data || !family.data || !coverage.data || flexben.isLoading)
    return <PendingPage queries={[contract, family, coverage]} />
  const hasCover = hasCoverToExtend(coverage.data, today)
  if (offer && hasCover)
    return (
      <Offer
        contract={contract.data}
        offer={offer}
        hasShares={showsShares(flexben.data)}
        onChosen={() => setChosen(offer)}
      />
    )
  return (
    <StepPage
      title={t('app:profile.upgradeFamily.title')}
      subtitle={t(hasCover ? 'app:profile.upgradeFamily.noOffer' : 'app:coverage.banner.noCoverage')}
    />
  )
}

interface OfferProps {
  contract: BeContractInfo
  offer: CoverageModule
  hasShares: boolean
  onChosen(): void
}

function Offer({ contract, offer, hasShares, onChosen }: OfferProps) {
  const t = useT()
  const navigation = useBeNavigation()
  const { dependents, viewer } = useFamily()
  const { lastDay } = useCoverEnd()
  const { mutateAsync: upgradeCoverage } = useUpgradeDependentsCoverageMutation()
  const { guard, isSending, failure } = useSendGuard()
  const { partnerPrice, childPrice, coverages } = offer

  async function upgrade() {
    onChosen()
    await upgradeCoverage({ coverageModuleName: offer.name })
    navigation.replace('UpgradeFamilyCoverageSuccess')
  }

  const paidToday = dependents
    .map(({ type, user }) => shareOf({ type, birthDate: user.birthDate }, contract))
    .reduce((sum, share) => (sum === undefined || share === undefined ? undefined : sum + share), 0)
  const relatives = dependents.filter(({ id }) => id !== viewer?.id)
  const contributions = dependents.map(({ id, type, user }) => ({
    name: user.firstName,
    contributionInCents: shareOf(
      { type, birthDate: user.birthDate },
      { ...contract, partnerPrice, childPrice },
    ),
    isCurrentUser: id === viewer?.id,
  }))
  return (
    <StepPage
      title={t('app:profile.upgradeFamily.title')}
      subtitle={t('app:profile.upgradeFamily.description')}
      footer={
        <>
          <Text size="size14" color="grey700" sx={{ marginBottom: '$px8' }}>
            {t('app:profile.upgradeFamily.noWayBack')}
          </Text>
          <Button size="lg" progress={isSending} onPress={() => guard(upgrade)}>
            {t('app:profile.upgradeFamily.cta')}
          </Button>
        </>
      }
    >
      <VStack gap="$px16">
        <SendFailure failure={failure}>{t('app:errorGeneric')}</SendFailure>
        <ListItem
          title={useTitleFromCoverages(coverages)}
          subtitle={t('app:profile.upgradeFamily.prices', {
            partnerPrice: formatCentsAmountWithCurrency(partnerPrice),
            childPrice: formatCentsAmountWithCurrency(childPrice),
          })}
          decorProps={{ type: 'icon', visual: 'UmbrellaHeart', variant: 'blue-to-pink', size: 'size32' }}
          onPress={() =>
            navigation.navigate('CoverageSearch', { coverage: mapCoveragesToHealthCoverage(coverages) })
          }
        />
        {lastDay && (
          <Alert
            variant="warning"
            description={t('app:profile.addDependent.confirm.endsWithYours', {
              lastDay,
              firstName: formatStringList(relatives.map(({ user }) => user.firstName)),
            })}
          />
        )}
        {hasShares && <ContributionTable dependents={contributions} />}
        {hasShares && paidToday !== undefined && (
          <Text>
            {t('app:profile.upgradeFamily.today', { amount: formatCentsAmountWithCurrency(paidToday) })}
          </Text>
        )}
      </VStack>
    </StepPage>
  )
}
