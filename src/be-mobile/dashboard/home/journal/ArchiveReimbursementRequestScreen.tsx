import { useArchiveReimbursementRequestMutation } from '@/api-sdk/be/reimbursementRequests'
import { BottomSheet, Button, Loader, Paragraph } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT, type BeScreen } from '../../../typed'

export default function ArchiveReimbursementRequestScreen({
  route,
}: BeScreen<'ArchiveReimbursementRequest'>) {
  const t = useT()
  const close = useCloseScreen()
  const { guard } = useSendGuard()
  // A failure is told here, and not by the press: the member may have closed the sheet by then.
  const { mutate, isIdle } = useArchiveReimbursementRequestMutation({
    onError: (error) => tellFailure(error, t('app:reimbursementRequests.archiveRequest.failed')),
  })

  function archive() {
    mutate(route.params, { onSettled: close })
    return DONE
  }

  return (
    <BottomSheet.View title={t('app:reimbursementRequests.archiveRequest.title')} closeButton="close">
      {isIdle ? (
        <>
          <Paragraph size="size16">{t('app:reimbursementRequests.archiveRequest.paragraph.first')}</Paragraph>
          <Paragraph size="size16">
            {t('app:reimbursementRequests.archiveRequest.paragraph.second')}
          </Paragraph>
          <BottomSheet.Actions>
            <Button variant="danger-secondary" onPress={() => guard(archive)}>
              {t('app:reimbursementRequests.archiveRequest.button')}
            </Button>
          </BottomSheet.Actions>
        </>
      ) : (
        <Loader color="brand" sx={{ marginVertical: '$px56' }} />
      )}
    </BottomSheet.View>
  )
}
