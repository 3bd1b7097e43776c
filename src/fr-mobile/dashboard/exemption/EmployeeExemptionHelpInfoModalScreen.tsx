import { ListNext, ParagraphNext } from '@/design-system'
import { InfoPage } from '../../gate/account-states/info/InfoPage'
import { useT } from '../../typed'

const TEXTS = 'onboarding:employeeExemptionHelpInfoModal'

export default function EmployeeExemptionHelpInfoModal() {
  const t = useT()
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
    </InfoPage>
  )
}
