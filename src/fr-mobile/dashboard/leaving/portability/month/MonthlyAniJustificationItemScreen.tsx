import { useState } from 'react'
import { useInvalidateQueryResource } from '@/api-sdk/core/cache/queries'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import { proofsOf, useAniStatusQuery } from '@/api-sdk/fr/insurance/portability'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import { showToast } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { alreadyHasValidJustification } from '../../../../policy/policyRules'
import { useT, type FrScreen } from '../../../../typed'
import { tellUnsentProof } from '../../../papers/uploads/tellUnsentProof'
import type { UploadResult } from '../../../papers/uploads/useStartUpload'
import { PoleEmploiFlow } from '../agency/PoleEmploiFlow'
import { isAgencyOffered, monthsSince, nameOfMonth } from '../months'
import { ManualUploadFlow } from './ManualUploadFlow'
import { SentProofs } from './SentProofs'
import { UnpaidDays } from './UnpaidDays'

/** The proofs of one month, and the ways to send another. */
export default function MonthlyAniJustificationItemScreen({
  navigation,
  route,
}: FrScreen<'MonthlyAniJustificationItem'>) {
  const { policyId, month, justificationType } = route.params
  const t = useT()
  const refresh = useInvalidateQueryResource()
  const [isUploading, setIsUploading] = useState(false)
  const status = useAniStatusQuery(policyId)
  const title = nameOfMonth(month)
  if (status.data === undefined) return <PendingPage queries={[status]} title={title} mayBeGone />

  async function finish(result: UploadResult) {
    if (result.error) tellUnsentProof(result, t('app:monthlyAniJustificationItem.toast.error'), t)
    else if (!navigation.isFocused()) showToast({ message: t('app:insuranceDocumentUpload.toast.success') })
    // Without an answer, the document may have arrived all the same.
    await refresh(QueryKeyTag.InsuranceApi)
    setIsUploading(false)
  }
  const openUploader = () =>
    navigation.navigate('UploadDocument', {
      uploadCategory: FileUploadCategory.aniJustification,
      showDocumentTypeChooser: false,
      aniPolicyId: policyId,
      aniMonth: month.slice(0, 7),
      aniJustificationType: justificationType,
      callbacks: keepCallbacks({ onStart: () => setIsUploading(true), onComplete: finish }),
    })

  const proofs = proofsOf(status.data, justificationType, month)
  return (
    <ScreenContainer title={title}>
      {isAgencyOffered(justificationType, monthsSince(month), proofs) ? (
        <>
          <SentProofs
            justificationType={justificationType}
            monthJustifications={proofs}
            isUploading={isUploading}
          />
          <PoleEmploiFlow
            policyId={policyId}
            month={formatDate(month, 'mmmm')}
            onOpenDocumentLoader={openUploader}
          />
        </>
      ) : (
        <ManualUploadFlow
          justificationType={justificationType}
          monthJustifications={proofs}
          onOpenDocumentUploader={openUploader}
          onUpload={isUploading}
        />
      )}
      {justificationType === AniJustificationType.UnemploymentProof &&
        !alreadyHasValidJustification(proofs) && <UnpaidDays />}
    </ScreenContainer>
  )
}
