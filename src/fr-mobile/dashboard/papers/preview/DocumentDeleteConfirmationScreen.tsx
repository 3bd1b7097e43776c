import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { BottomSheet, Button, Li, Ul } from '@/design-system'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { MistakeLink } from '@/shared/common-mobile/screens/MistakeLink'
import { useT, type FrScreen } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

export default function DocumentDeleteConfirmationScreen({
  route,
}: FrScreen<'DocumentDeleteConfirmationModal'>) {
  const {
    removalType = 'cancel',
    documentType,
    documentId,
    documentNumber,
    canDelete,
    talkingPoints = [],
  } = route.params
  const callbacks = callbacksOf(route.params.callbacks)
  const t = useT()
  const close = useCloseScreen()
  const contactUs = useContactUs()
  // Closing first: the callback may navigate, and a second press finds nothing left to close.
  const answer = (callback: (() => unknown) | undefined) => () => close() && callback?.()

  const tellMistake = () =>
    contactUs({
      page: 'document_details',
      document: documentId ? { id: documentId } : null,
      initialMessage: t('app:documentDeleteConfirmationModal.cannotDelete.mistake'),
    })

  if (!canDelete) {
    const quoteCase = documentNumber ? 'number' : removalType
    const reason = documentType === InsuranceDocumentTypes.Quote ? (`quote.${quoteCase}` as const) : 'invoice'
    return (
      <BottomSheet.View
        closeButton="close"
        title={t(
          `app:documentDeleteConfirmationModal.cannotDelete.header.${documentNumber ? 'document' : 'other'}`,
        )}
        message={t(`app:documentDeleteConfirmationModal.cannotDelete.body.${reason}`, { documentNumber })}
      >
        <BottomSheet.Actions>
          {reason === 'invoice' && <MistakeLink onWrite={tellMistake} />}
          <Button onPress={answer(callbacks?.onCancel)}>
            {t('app:documentDeleteConfirmationModal.cta.understood')}
          </Button>
        </BottomSheet.Actions>
      </BottomSheet.View>
    )
  }

  return (
    <BottomSheet.View
      closeButton="close"
      title={t('app:documentDeleteConfirmationModal.title')}
      message={
        talkingPoints.length ? undefined : t('app:documentDeleteConfirmationModal.withoutTalkingPoints')
      }
    >
      {talkingPoints.length > 0 && (
        <Ul size="size16" color="grey700">
          {talkingPoints.map((point) => (
            <Li key={point}>{point}</Li>
          ))}
        </Ul>
      )}
      <BottomSheet.Actions>
        <Button variant="danger" onPress={answer(callbacks?.onSuccess)}>
          {t(`app:documentDeleteConfirmationModal.cta.${removalType}`)}
        </Button>
        <Button variant="secondary" onPress={answer(callbacks?.onCancel)}>
          {t('app:cta.close')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
