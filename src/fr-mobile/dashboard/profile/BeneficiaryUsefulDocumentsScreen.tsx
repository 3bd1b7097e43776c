import { useCurrentUserId, useRawApi } from '@/api-sdk/core'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { downloadGuaranteesByPlanBundleVersion } from '@/api-sdk/fr/insurance/healthCoverage'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useMyCoverage } from '../../policy/useMyCoverage'
import { useOpen, useT } from '../../typed'
import { ContactUsLink } from '../help/support-chat/ContactUsLink'
import { useShowDocument } from '../papers/preview/useShowDocument'
import { ProfileRow } from './ProfileRow'

export default function BeneficiaryUsefulDocumentsScreen() {
  const t = useT()
  const open = useOpen()
  return (
    <ScreenContainer title={t('app:userProfileTabScreen.body.listItem.usefulDocuments.title')}>
      <CoverageTableRow />
      <ProfileRow
        icon="HeartCheck"
        title={t('app:insuranceActions.coverageTable.title')}
        onPress={open('Coverage')}
      />
      <PaymentsRow />
      <ContactUsLink display="list" page="useful_documents" title={t('app:usefulDocumentsScreen.other')} />
    </ScreenContainer>
  )
}

function PaymentsRow() {
  const t = useT()
  const open = useOpen()
  const { data, isError, refetch } = useIndividualBillingHistoryQuery(useCurrentUserId())
  if (!data && isError)
    return <IncompleteNotice message={t('app:usefulDocumentsScreen.paymentsNotLoaded')} onRetry={refetch} />
  if (!data?.payments.length && !data?.invoices.length) return null
  return <ProfileRow icon="Bills" title={t('app:payments.title')} onPress={open('Payments')} />
}

function CoverageTableRow() {
  const t = useT()
  const api = useRawApi()
  const {
    bundleVersion: planBundleVersion,
    option: optionNumber,
    isError,
    hasNoPlan,
    retry,
  } = useMyCoverage()
  const title = t('app:usefulDocumentsScreen.coverageTable')
  const { showDocument, isBusy } = useShowDocument(title, 'Failed to download the coverage table')

  if (!planBundleVersion && isError)
    return <IncompleteNotice message={t('commonMobile:sectionNotLoaded')} onRetry={retry} />
  if (!planBundleVersion && hasNoPlan) return null
  return (
    <ProfileRow
      icon="CloudDownload"
      title={title}
      subtitle="PDF"
      optionProps={isBusy || !planBundleVersion ? { type: 'spinner' } : undefined}
      onPress={() =>
        planBundleVersion &&
        showDocument(() => downloadGuaranteesByPlanBundleVersion({ planBundleVersion, optionNumber, api }))
      }
    />
  )
}
