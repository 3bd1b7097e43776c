import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { Action, Alert, Button, Text } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { isInsuredElsewhereFirst } from '../../../../policy/otherInsurer'
import { useOtherPaidAccount } from '../../../../policy/useOtherPaidAccount'
import { useOpen, useT } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { isOtherCareType } from '../documentRules'
import { OtherCase } from '@/shared/common-mobile/screens/OtherCase'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useAnswers } from '../useAnswers'

/** By the care's key. These often send their bill after it, and it is easily taken for the insurer's to pay. */
const BILLED_BY_POST = /^(hosp|analyses|other)/

export default function SuccessScreen() {
  const t = useT()
  const open = useOpen()
  const { request, leave } = usePostCareActionsV2Context()
  const { insurerName, selectedCategory, papers } = request
  const isFromInsurer = papers.some(({ category }) => category === DocumentCategory.MutuelleDecompte)
  const isOnlyPrescription =
    papers.length > 0 && papers.every(({ category }) => category === DocumentCategory.Prescription)
  const { hub, person, isForMember } = useAnswers()
  const accountOwner = useOtherPaidAccount(person?.userId)
  usePreventNavigatingBack({ customAndroidHandler: leave })

  // Whose first insurer is known isn't asked again after each of its statements.
  const navigateToSurcoSuspicionFlow =
    (insurerName || isFromInsurer) && person && !isInsuredElsewhereFirst(person)
      ? open('SurcoSuspicionFlowConfirmation', {
          origin: selectedCategory === DocumentCategory.SsDecompte ? 'ss_decompte' : 'mutuelle_decompte',
          insuranceProfileId: person.insuranceProfileId,
          beneficiaryFirstName: isForMember ? undefined : person.firstName,
          insurerName: insurerName ?? undefined,
        })
      : undefined

  return (
    <StepPage
      emoji="🎊"
      title={t('frShared:postCareActionsScreenV2.successfulDocUpload.title')}
      leftItem={null}
      footer={
        <Button size="lg" onPress={leave}>
          {t('frShared:postCareActionsScreenV2.successfulDocUpload.buttons.understood')}
        </Button>
      }
    >
      <Alert
        variant="informative"
        title={t('frShared:postCareActionsScreenV2.successfulDocUpload.alert.title')}
        description={t('frShared:postCareActionsScreenV2.successfulDocUpload.alert.content')}
      />
      {hub && BILLED_BY_POST.test(hub.key) && !isOnlyPrescription && (
        <Text color="grey800">{t('frShared:postCareActionsScreenV2.successfulDocUpload.unpaid')}</Text>
      )}
      {hub && isOtherCareType(hub) && (
        <OtherCase
          question={t('frShared:postCareActionsScreenV2.successfulDocUpload.abroad.question')}
          answer={t('frShared:postCareActionsScreenV2.successfulDocUpload.abroad.answer')}
        />
      )}
      {accountOwner && (
        <Text color="grey800">
          {t('app:updateBankingInfoScreen.childsAccount', {
            firstName: person?.firstName,
            owner: accountOwner,
          })}
        </Text>
      )}
      {isOnlyPrescription && (
        <Text color="grey800">
          {t('frShared:postCareActionsScreenV2.successfulDocUpload.prescriptionOnly')}
        </Text>
      )}
      {navigateToSurcoSuspicionFlow && (
        <Action
          title={
            insurerName
              ? t('frShared:postCareActionsScreenV2.successfulDocUpload.surco.title', { insurerName })
              : t('frShared:postCareActionsScreenV2.successfulDocUpload.surco.unnamed')
          }
          subtitle={t('frShared:postCareActionsScreenV2.successfulDocUpload.surco.subtitle')}
          decorProps={{ type: 'emoji', visual: '☂️' }}
          onPress={navigateToSurcoSuspicionFlow}
        />
      )}
    </StepPage>
  )
}
