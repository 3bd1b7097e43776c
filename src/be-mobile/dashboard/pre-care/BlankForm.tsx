import { useSevereIllnessesDeclarationTemplateQuery } from '@/api-sdk/be/severeIllnesses'
import { ServiceButton } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useOpen, useT } from '../../typed'

/** The declaration of a severe illness, which a doctor fills in. */
export function BlankForm() {
  const t = useT()
  const open = useOpen()
  const { data: fileUri, isFetched, refetch } = useSevereIllnessesDeclarationTemplateQuery(useLanguage())
  const title = t('app:coverage.reimbursementFlow.requestApproval.downloadTemplateButton.title')

  if (!isFetched) return <LoadingRows rows={1} />
  return fileUri ? (
    <ServiceButton
      icon="CloudDownload"
      iconGradient="green-to-blue"
      title={title}
      subtitle={t('app:coverage.reimbursementFlow.requestApproval.downloadTemplateButton.subtitle')}
      onPress={open('DocumentPreview', { fileUri, documentType: 'application/pdf', title })}
    />
  ) : (
    <IncompleteNotice
      message={t('app:coverage.reimbursementFlow.requestApproval.templateFailed')}
      onRetry={refetch}
    />
  )
}
