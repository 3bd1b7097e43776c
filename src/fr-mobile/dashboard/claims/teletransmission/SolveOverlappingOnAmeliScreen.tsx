import { Icon, ParagraphNext } from '@/design-system'
import { useT } from '../../../typed'
import { WhoPaysFirst } from '../second-insurer/WhoPaysFirst'
import { HelpHeading, HelpPage } from './HelpPage'

export default function SolveOverlappingOnAmeliScreen() {
  const t = useT()
  return (
    <HelpPage title={t('app:solveOverlappingOnAmeliScreen.body.title')}>
      <ParagraphNext>{t('app:solveOverlappingOnAmeliScreen.body.paragraph.first')}</ParagraphNext>
      <WhoPaysFirst />
      <HelpHeading picture={<Icon visual="LightBulb" />}>
        {t('app:solveOverlappingOnAmeliScreen.body.header')}
      </HelpHeading>
      <ParagraphNext>{t.rich('app:solveOverlappingOnAmeliScreen.body.paragraph.second')}</ParagraphNext>
      <ParagraphNext>{t.rich('app:solveOverlappingOnAmeliScreen.body.paragraph.third')}</ParagraphNext>
      <ParagraphNext>{t('app:solveOverlappingOnAmeliScreen.body.paragraph.fourth')}</ParagraphNext>
    </HelpPage>
  )
}
