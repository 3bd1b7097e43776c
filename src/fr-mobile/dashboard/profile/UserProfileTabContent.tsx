import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Alert, HStack, ServiceButton, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { holderOf } from '../../policy/enrollment'
import { isMember } from '../../policy/isMember'
import { hasAccessToTpCard } from '../../policy/policyRules'
import { useIsCoveredNowOrLater } from '../../policy/useMyCoverPeriod'
import { useNewCover } from '../../policy/useNewCover'
import { useTmpBeneficiary } from '../../store/tmpBeneficiary'
import { useOpen, useT } from '../../typed'
import { AfterJobRow, FormerProofsRow } from './AfterJobRow'
import { CancellationCertificates, FormerCertificates } from './CancellationCertificates'
import { CoverageListItem } from './CoverageListItem'
import { FamilyList } from './FamilyList'
import { PaymentCardRow } from './PaymentCardRow'
import { isSeptember2024 } from './referral/levels'
import { ReferralCard } from './referral/ReferralCard'
import { UsefulDocumentsListItem } from './UsefulDocumentsListItem'

/** The part of the tab that is about the policy: who is covered, and the documents. */
export function UserProfileTabContent() {
  const t = useT()
  const userId = useCurrentUserId()
  const family = useBeneficiariesQuery(userId)
  const policyQuery = useUserPolicyQuery(userId)
  const policy = policyQuery.data
  const hasCover = useIsCoveredNowOrLater()
  const history = useIndividualBillingHistoryQuery(userId).data

  // The server adds a person some time after their first premium, which the member may also pay elsewhere.
  const isAdding = Boolean(useTmpBeneficiary().firstName)
  const { refetch } = family
  useFocusEffect(useCallback(() => void (isAdding && refetch()), [isAdding, refetch]))

  if (policy === null)
    return <Alert variant="informative" description={t('app:userProfileTabScreen.noPolicy')} />
  if (!policy || !family.data) return <PendingSection queries={[policyQuery, family]} />

  const me = family.data.find((one) => isMember(one, userId))
  const mayAdd = hasCover && isMember(holderOf(family.data), userId)
  return (
    <>
      <VStack gap="$px16" sx={{ paddingVertical: '$px8' }}>
        {isSeptember2024() && <ReferralCard />}
        <QuickButtons hasCard={hasAccessToTpCard(policy, me)} />
        {family.isIncomplete && <IncompleteNotice onRetry={family.refetch} />}
        <FamilyList family={family.data} mayAdd={mayAdd} />
      </VStack>
      <CoverageListItem policy={policy} />
      <AfterJobRow />
      <FormerProofsRow policy={policy} />
      <PaymentCardRow />
      <UsefulDocumentsListItem
        isCovered={hasCover}
        invoices={history?.invoices}
        payments={history?.payments}
      />
      <CancellationCertificates policyId={policy.id} family={family.data} />
      {mayAdd && <FormerCertificates />}
    </>
  )
}

/** Half the width of a small phone leaves a word just enough room. */
const tile = { sx: { flex: 1 }, titleSize: 'size14', paddingHorizontal: 8 } as const

function QuickButtons({ hasCard }: { hasCard: boolean }) {
  const t = useT()
  const open = useOpen()
  const newCover = useNewCover()
  return (
    <HStack gap="$px8" sx={{ alignItems: 'stretch' }}>
      <ServiceButton
        {...tile}
        title={t('app:insuranceActions.tpCard')}
        icon="Cards"
        iconGradient="yellow-to-orange"
        disabled={!hasCard && !newCover}
        onPress={open('KivoCard', undefined, { button: 'tp_card' })}
      />
      <ServiceButton
        {...tile}
        title={t('app:insuranceActions.coverageTable.title')}
        icon="HeartCheck"
        iconGradient="purple-to-pink"
        onPress={open('Coverage', undefined, { button: 'guaranties_actions' })}
      />
    </HStack>
  )
}
