import type { Id } from '@/api-sdk/core'
import { Button, Screen, VStack } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { useIsMounted } from '@/foundation/hooks'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useT } from '../../../../typed'
import { DocumentPreview } from '../../../papers/preview/DocumentPreview'
import { usePickPrescription } from './actions'
import { useSendPrescription } from './useSendPrescription'

interface Props {
  file: LocalFile
  /** The insurance profile of whoever it is for. The member's own, unless given. */
  wearerProfileId?: Id
  /** Gets the paper's number on file, unless the member has left meanwhile. */
  onSent(prescriptionId: number): void
  onChooseAnother(file: LocalFile): void
}

/** A prescription that was just chosen, to be looked at before it is sent. */
export function PrescriptionPreview({ file, wearerProfileId, onSent, onChooseAnother }: Props) {
  const t = useT()
  const send = useSendPrescription(wearerProfileId)
  const pick = usePickPrescription(onChooseAnother)
  const isMounted = useIsMounted()
  const { guard, isSending, isDone, failure } = useSendGuard()
  // A photo that couldn’t be sent is forgotten with this page.
  useIsUnfinished(true, { isSending, isDone })

  async function sendAndLeadOn() {
    const prescriptionId = await send(file)
    if (isMounted.current) onSent(prescriptionId)
    return DONE
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('kivoShop:checkout.prescription.preview.title')}
        leftItem={<Screen.BackButton />}
      />
      <DocumentPreview fileUri={file.fileUri} documentType={file.mimeType} />
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          <SendFailure failure={failure}>{t('kivoShop:checkout.prescription.preview.notSent')}</SendFailure>
          <Button size="lg" progress={isSending} onPress={() => guard(sendAndLeadOn)}>
            {t('kivoShop:checkout.prescription.preview.use')}
          </Button>
          <Button size="lg" variant="secondary" disabled={isSending} onPress={pick}>
            {t('kivoShop:checkout.prescription.preview.chooseAnother')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
