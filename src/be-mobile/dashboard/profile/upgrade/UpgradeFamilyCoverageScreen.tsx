import { useState } from 'react'
import { useContractInfoQuery, useUpgradeDependentsCoverageMutation } from '@/api-sdk/be/cover'
import type { BeContractInfo, CoverageModule } from '@/api-sdk/be/records/contract'
import { Button, ListItem, VStack } from '@/design-system'
import { computeDependentContribution } from '@/shared/common-mobile/family/contribution'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useBeNavigation, useT } from '../../../typed'
import { mapCoveragesToHealthCoverage } from '../../coverage/catalogue/coverageItem'
import { ContributionTable } from '../../family/ContributionTable'
import { useTitleFromCoverages } from '../../family/coverages'
import { useFamily } from '../useFamily'

export default function UpgradeFamilyCoverageScreen() {
  const t = useT()
  const { query: family } = useFamily()
  const contract = useContractInfoQuery({})
  // The reloaded contract no longer offers what was bought, also when the answer to that was lost. Meanwhile neither
  // another plan nor the lack of one may take its place.
  const [chosen, setChosen] = useState<CoverageModule>()
  const offer = chosen ?? contract.data?.additionalCoverageModules[0]

  if (!contract.data || !family.data) return <PendingPage queries={[contract, family]} />
  if (offer) return <Offer contract={contract.data} offer={offer} onChosen={() => setChosen(offer)} />
  return (
    <StepPage
      title={t('app:profile.upgradeFamily.title')}
      subtitle={t('app:profile.upgradeFamily.noOffer')}
    />
  )
}

function Offer({
  contract,
  offer,
  onChosen,
}: {
  contract: BeContractInfo
  offer: CoverageModule
  onChosen(): void
}) {
  const t = useT()
  const navigation = useBeNavigation()
  const { dependents, viewer } = useFamily()
  const { mutateAsync: upgradeCoverage } = useUpgradeDependentsCoverageMutation()
  const { guard, isSending, failure } = useSendGuard()
  const { partnerPrice, childPrice, coverages } = offer

  async function upgrade() {
    onChosen()
    await upgradeCoverage({ coverageModuleName: offer.name })
    if (navigation.isFocused()) navigation.replace('UpgradeFamilyCoverageSuccess')
    return DONE
  }

  const contributions = dependents.map(({ id, type, user }) => ({
    name: user.firstName,
    contributionInCents: computeDependentContribution(type, { ...contract, partnerPrice, childPrice }),
    isCurrentUser: id === viewer?.id,
  }))
  return (
    <StepPage
      title={t('app:profile.upgradeFamily.title')}
      subtitle={t('app:profile.upgradeFamily.description')}
      footer={
        <Button size="lg" progress={isSending} onPress={() => guard(upgrade)}>
          {t('app:profile.upgradeFamily.cta')}
        </Button>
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
        <ContributionTable dependents={contributions} />
      </VStack>
    </StepPage>
  )
}
