import { Emoji, ParagraphNext } from '@/design-system'
import { useT } from '../../../typed'
import { HelpHeading, HelpPage } from './HelpPage'

export default function NoTeletransmissionHelpScreen() {
  const t = useT()
  return (
    <HelpPage title={t('app:noTeletransmissionHelpScreen.body.title')}>
      <ParagraphNext>{t('app:noTeletransmissionHelpScreen.body.paragraph.first')}</ParagraphNext>
      <ParagraphNext>{t('app:noTeletransmissionHelpScreen.body.paragraph.second')}</ParagraphNext>
      <HelpHeading picture={<Emoji visual="💡" size="size24" />}>
        {t('app:noTeletransmissionHelpScreen.body.header')}
      </HelpHeading>
      <ParagraphNext>{t.rich('app:noTeletransmissionHelpScreen.body.paragraph.third')}</ParagraphNext>
      <ParagraphNext>{t.rich('app:noTeletransmissionHelpScreen.body.paragraph.fourth')}</ParagraphNext>
      <ParagraphNext>{t.rich('app:noTeletransmissionHelpScreen.body.paragraph.fifth')}</ParagraphNext>
      <ParagraphNext>{t.rich('app:noTeletransmissionHelpScreen.body.paragraph.sixth')}</ParagraphNext>
    </HelpPage>
  )
}
