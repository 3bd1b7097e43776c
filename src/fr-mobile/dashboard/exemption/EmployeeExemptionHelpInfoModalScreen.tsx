import { useCurrentUserId } from '@/api-sdk/core'
import { ListNext, ParagraphNext } from '@/design-system'
import { InfoPage } from '../../gate/account-states/info/InfoPage'
import { useT } from '../../typed'

const TEXTS = 'onboarding:employeeExemptionHelpInfoModal'

export default function EmployeeExemptionHelpInfoModal() {
  const t = useT()
  // Whoever has yet to sign up holds the invitation to an exemption, and needn't ask for one.
  const isJoining = useCurrentUserId() !== null
  return (
    <InfoPage title={t(`${TEXTS}.title`)}>
      <ParagraphNext>{t.rich(`${TEXTS}.body.paragraph.first`)}</ParagraphNext>
      <ParagraphNext>{t.rich(`${TEXTS}.body.paragraph.second`)}</ParagraphNext>
      <ParagraphNext>{t(`${TEXTS}.body.paragraph.third`)}</ParagraphNext>
      <ParagraphNext>{t(`${TEXTS}.body.paragraph.fourth`)}</ParagraphNext>
      <ListNext>
        {(['first', 'second', 'third', 'fourth'] as const).map((rank) => (
          <ListNext.Item key={rank}>{t.rich(`${TEXTS}.body.listItem.${rank}`)}</ListNext.Item>
        ))}
      </ListNext>
      <ParagraphNext>{t(`${TEXTS}.body.paragraph.fifth`)}</ParagraphNext>
      {isJoining && <ParagraphNext>{t.rich(`${TEXTS}.body.paragraph.beforeJoining`)}</ParagraphNext>}
    </InfoPage>
  )
}
