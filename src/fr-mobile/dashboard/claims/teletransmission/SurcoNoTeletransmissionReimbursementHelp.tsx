import { ListNext, ParagraphNext, VStack } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { HelpHeading } from './HelpPage'

/** How a member whose second insurer is Kivo gets reimbursed. */
export function SurcoNoTeletransmissionReimbursementHelp() {
  const t = useT()
  const contactUs = useContactUs()
  const contactLink = <InlineLink onPress={() => contactUs({ page: 'surco_declaration' })} />
  return (
    <VStack gap="$px12">
      <ParagraphNext>{t.rich('frShared:teletransmission.surco.explanation.paragraph.first')}</ParagraphNext>
      <ParagraphNext>{t.rich('frShared:teletransmission.surco.explanation.paragraph.second')}</ParagraphNext>
      <HelpHeading>{t('frShared:teletransmission.surco.explanation.header.first')}</HelpHeading>
      <ParagraphNext>{t.rich('frShared:teletransmission.surco.explanation.paragraph.third')}</ParagraphNext>
      <HelpHeading>{t('frShared:teletransmission.surco.explanation.header.second')}</HelpHeading>
      <ParagraphNext>{t.rich('frShared:teletransmission.surco.explanation.paragraph.fourth')}</ParagraphNext>
      <ListNext>
        <ListNext.Item>{t.rich('frShared:teletransmission.surco.explanation.listItem.first')}</ListNext.Item>
        <ListNext.Item>{t.rich('frShared:teletransmission.surco.explanation.listItem.second')}</ListNext.Item>
      </ListNext>
      <ParagraphNext>{t('frShared:teletransmission.surco.explanation.paragraph.fifth')}</ParagraphNext>
      <HelpHeading>{t('frShared:teletransmission.surco.explanation.header.third')}</HelpHeading>
      <ParagraphNext>
        {t.rich('frShared:teletransmission.surco.explanation.paragraph.sixth', { contactLink })}
      </ParagraphNext>
    </VStack>
  )
}
