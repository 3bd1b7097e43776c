import { useCurrentUserId } from '@/api-sdk/core'
import { FileUploadCategory, InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Button, SelectOptionItem, Text, VStack } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import type { LocalFile } from '@/platform/files'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../../../typed'
import { useGlassesCheckout } from '../context'
import { EyewearCheckoutSummary } from '../EyewearCheckoutSummary'
import { useSendProof } from './useSendProof'

const TEXTS = 'eyewear:checkout.aniFirstMonth'
const icon = (visual: 'Plus' | 'Document') =>
  ({ type: 'icon', visual, size: 'size32', variant: 'blue-to-pink' }) as const

/** A cover that goes on after a job since this month: its first proof can be sent on the way. */
export default function AniFirstMonthScreen({ navigation }: FrScreen<'EyewearCheckoutAniFirstMonth'>) {
  const t = useT()
  const { justification, start } = useGlassesCheckout().checkout
  const policy = useUserPolicyQuery(useCurrentUserId())
  const isMounted = useIsMounted()
  const { send, isSending, isDone, failure } = useSendProof(policy.data, () => {
    void policy.refetch()
    if (isMounted.current) navigation.replace(start)
  })
  useIsUnfinished(Boolean(justification), { isSending, isDone })

  const pick = () =>
    navigation.navigate('UploadDocument', {
      uploadCategory: FileUploadCategory.aniJustification,
      documentType: InsuranceDocumentTypes.Attestation,
      callbacks: keepCallbacks({
        handleUpload: ({ fileUri, fileName, mimeType }: LocalFile) =>
          navigation.navigate('EyewearCheckoutDocumentPreview', { file: { fileUri, fileName, mimeType } }),
      }),
    })

  return (
    <StepPage
      navTitle={t('kivoShop:checkout.title')}
      title={t(`${TEXTS}.heading`)}
      footer={
        justification && (
          <>
            <SendFailure failure={failure}>{t(`${TEXTS}.notSent`)}</SendFailure>
            <Button size="lg" progress={isSending} onPress={() => send(justification)}>
              {t(`${TEXTS}.continue`)}
            </Button>
          </>
        )
      }
    >
      <VStack gap="$px24">
        <EyewearCheckoutSummary showOptions={false} showPrescription={false} showAddress={false} />
        <Text>{t(`${TEXTS}.paragraph`)}</Text>
        {justification ? (
          <SelectOptionItem
            title={t(`${TEXTS}.justificationTitle`)}
            subtitle={t(`${TEXTS}.change`)}
            subtitleColor="action"
            decorProps={icon('Document')}
            hideCaret
            disabled={isSending}
            onPress={() =>
              navigation.navigate('EyewearCheckoutDocumentPreview', { file: justification, isPicked: true })
            }
          />
        ) : (
          <SelectOptionItem
            title={t(`${TEXTS}.uploadJustificationTitle`)}
            subtitle={t(`${TEXTS}.uploadJustificationSubtitle`)}
            decorProps={icon('Plus')}
            hideCaret
            onPress={pick}
          />
        )}
      </VStack>
    </StepPage>
  )
}
