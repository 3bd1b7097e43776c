import { VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useMayBeCovered } from '../../../member/useMayBeCovered'
import { useT } from '../../../typed'
import { CoverNote } from '../../coverage/delays/CoverNote'
import { FlexbenOnHoldBanner } from '../../coverage/delays/FlexbenOnHoldBanner'
import { WaitingPeriodBanner } from '../../coverage/delays/WaitingPeriodBanner'
import { PreCareNotCovered } from '../../coverage/PreCareNotCovered'
import { useBeneficiary } from '../useBeneficiary'
import { DENTAL_QUOTE_REASONS } from './ownReasons'
import { ReimbursementReasonLine } from './ReimbursementReasonLine'

export default function DentalQuoteDocumentsScreen() {
  const t = useT()
  const { beneficiaryId, person, firstName = '' } = useBeneficiary()
  const { cover, mayBeCovered, hasFailed, retry } = useMayBeCovered(beneficiaryId, 'dental')
  return (
    <ScreenContainer navProps={{ title: t('app:coverage.category.dental.title') }}>
      <VStack gap="$px12" sx={{ paddingTop: '$px12' }}>
        {person && <CoverNote person={person} />}
        <FlexbenOnHoldBanner beneficiaryId={beneficiaryId} i18Key="app:coverage.onHoldBanner" />
        {cover && mayBeCovered === false && (
          <PreCareNotCovered beneficiary={{ firstName }} healthCoverage={cover} />
        )}
        {mayBeCovered === undefined && hasFailed && (
          <IncompleteNotice message={t('app:preCare.coverFailed', { firstName })} onRetry={retry} />
        )}
        <WaitingPeriodBanner
          beneficiaryId={beneficiaryId}
          i18Key="app:preCare.dentalQuote.waitingPeriodBanner"
        />
        {DENTAL_QUOTE_REASONS.map((item) => (
          <ReimbursementReasonLine key={item.reason} item={item} />
        ))}
      </VStack>
    </ScreenContainer>
  )
}
