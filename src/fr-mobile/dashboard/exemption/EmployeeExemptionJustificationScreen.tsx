import { useEffect, useState } from 'react'
import { isLost, useCurrentUserId } from '@/api-sdk/core'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import { useExemptionJustificationsQuery } from '@/api-sdk/fr/insurance/exemptionJustifications'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { Alert, Button, HeadingNext, ListNext, ParagraphNext, showToast, Text, VStack } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useT, type FrScreen } from '../../typed'
import { AccountButton } from '../onboarding/previous-cover/AccountButton'
import { tellUnsentProof } from '../papers/uploads/tellUnsentProof'
import type { UploadResult } from '../papers/uploads/useStartUpload'
import { useExemption } from './context'
import { getProofTexts } from './proofTexts'
import { SignedStep } from './SignedStep'
import { useExemptingCompany } from './useExemptingCompany'
import { useLeaveToJoin } from './useLeaveToJoin'

const TEXTS = 'onboarding:employeeExemptionJustificationScreen'
const REFUSED = ['tpCard', 'carteVitale', 'certificateOfRights'] as const

export default function EmployeeExemptionJustification({
  navigation,
}: FrScreen<'EmployeeExemptionJustification'>) {
  useLeaveToJoin()
  const t = useT()
  const { id, type } = useExemption()
  const company = useExemptingCompany(id)
  const capabilities = useCapabilitiesQuery(useCurrentUserId())
  const [isUploading, setIsUploading] = useState(false)
  const [failure, setFailure] = useState<UploadResult['error']>(null)
  const { description, documents } = getProofTexts(type)
  // The server asks anew after one that was refused or has expired.
  const formerProof = useExemptionJustificationsQuery(id)
    .data?.filter(({ status }) => status !== 'pending_validation')
    .map(({ createdAt }) => createdAt)
    .sort()
    .at(-1)

  useEffect(() => {
    if (!documents) Logger.warn('No documents are listed for an exemption', { exemptionId: id })
  }, [documents, id])

  // Once it has a proof, the server asks the member for none. It may also come from another phone, or the website.
  // Nor does it ask whoever joins the contract after all.
  const rights = capabilities.data
  const isProven = rights?.exemptionOnboarding === false && !rights.employeeOnboarding
  useEffect(() => {
    if (isProven) navigation.replace('EmployeeExemptionFinished')
  }, [isProven, navigation])
  const hasArrived = async () => (await capabilities.refetch()).data?.exemptionOnboarding === false

  async function finish(result: UploadResult) {
    const { error } = result
    const isSent = !error || (isLost(error) && (await hasArrived()))
    // Whoever has gone to their account meanwhile finds no trace of it there.
    const isElsewhere = !navigation.isFocused()
    if (isSent) {
      if (isElsewhere) showToast({ message: t(`${TEXTS}.sent`) })
      return navigation.replace('EmployeeExemptionFinished')
    }
    setIsUploading(false)
    setFailure(error)
    if (isElsewhere) tellUnsentProof(result, t(`${TEXTS}.notSent`), t)
  }
  const choose = () =>
    navigation.navigate('UploadDocument', {
      uploadCategory: FileUploadCategory.exemptionJustification,
      exemptionId: id,
      showDocumentTypeChooser: false,
      callbacks: keepCallbacks({ onStart: () => setIsUploading(true), onComplete: finish }),
    })

  return (
    <SignedStep
      emoji="📎"
      title={t(`${TEXTS}.title`)}
      footer={
        <>
          <SendFailure failure={!isUploading && failure}>
            {isFileRefused(failure) ? refusalText(failure, t) : t(`${TEXTS}.notSent`)}
          </SendFailure>
          <Button size="lg" progress={isUploading} onPress={choose}>
            {t(`${TEXTS}.cta`)}
          </Button>
          <AccountButton />
        </>
      }
    >
      {company ? (
        <VStack gap="$px16">
          <Text>{t(`${TEXTS}.body.paragraph.${description}`, { company })}</Text>
          {formerProof && !isUploading && (
            <Text weight="medium">{t(`${TEXTS}.formerProof`, { date: formerProof })}</Text>
          )}
          {documents && (
            <Alert variant="positive" icon={null}>
              <HeadingNext level="h2" size="xs" sx={{ marginBottom: '$px4' }}>
                {t(`${TEXTS}.body.header.good`)}
              </HeadingNext>
              <ParagraphNext>{t.rich(`frShared:exemptionAcceptedDocuments.${documents}`)}</ParagraphNext>
            </Alert>
          )}
          <Alert variant="negative" isAnswer={false} icon={null}>
            <HeadingNext level="h2" size="xs">
              {t(`${TEXTS}.body.header.bad`)}
            </HeadingNext>
            <ListNext>
              {REFUSED.map((name) => (
                <ListNext.Item key={name}>{t(`${TEXTS}.body.listItem.${name}`)}</ListNext.Item>
              ))}
            </ListNext>
          </Alert>
        </VStack>
      ) : (
        <LoadingScreen />
      )}
    </SignedStep>
  )
}
