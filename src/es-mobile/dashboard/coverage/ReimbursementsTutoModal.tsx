import { BottomSheet, List, ListItem } from '@/design-system'
import { ChatWithUs } from '../../support/ChatWithUs'
import { useIsTeamOnline } from '../../support/useIsTeamOnline'
import { useT } from '../../typed'

const TEXTS = 'app:reimbursements_tuto'

export function ReimbursementsTutoModal({ visible, onClose }: { visible: boolean; onClose(): void }) {
  const t = useT()
  const isOnline = useIsTeamOnline()
  const steps = [
    {
      emoji: '👨‍⚕️',
      title: t(`${TEXTS}.go_to_specialist_of_your_choice`),
      subtitle: t(`${TEXTS}.go_to_specialist_of_your_choice_subtitle`),
    },
    { emoji: '💳', title: t(`${TEXTS}.pay_for_the_service`) },
    {
      emoji: '🧾',
      title: t(`${TEXTS}.send_us_the_document`),
      subtitle: t(`${TEXTS}.send_us_the_document_subtitle`),
    },
    { emoji: '💰', title: t(`${TEXTS}.we_will_reimburse_you`) },
  ]
  return (
    <BottomSheet.Modal
      visible={visible}
      closeButton="close"
      title={t('app:how_do_reimbursements_work')}
      onClose={onClose}
    >
      {steps.map(({ emoji, ...words }) => (
        <ListItem key={emoji} {...words} decorProps={{ type: 'emoji', visual: emoji, size: 'size32' }} />
      ))}
      <List.Header title={t(isOnline ? 'app:coverage.contactUsOnline' : 'app:coverage.contactUsOffline')} />
      <ChatWithUs
        variant="list"
        plimsyColor="pink"
        text={t('app:question_about_reimbursement')}
        onOpen={onClose}
      />
    </BottomSheet.Modal>
  )
}
