import { Icon, ParagraphNext } from '@/design-system'
import { useT, type FrScreen } from '../../../typed'
import { WhoPaysFirst } from '../second-insurer/WhoPaysFirst'
import { HelpHeading, HelpPage } from './HelpPage'

export default function SolveOverlappingOnAmeliScreen({ route }: FrScreen<'SolveOverlappingOnAmeli'>) {
  const t = useT()
  // Whoever comes by a link hasn't been asked yet.
  const isKivoFirst = route.params?.isKivoFirst
  return (
    <HelpPage title={t('app:solveOverlappingOnAmeliScreen.body.title')}>
      <ParagraphNext>
        {t(`app:solveOverlappingOnAmeliScreen.body.paragraph.${isKivoFirst ? 'kivoFirst' : 'first'}`)}
      </ParagraphNext>
      {!isKivoFirst && <WhoPaysFirst />}
      <HelpHeading picture={<Icon visual="LightBulb" />}>
        {t('app:solveOverlappingOnAmeliScreen.body.header')}
      </HelpHeading>
      <ParagraphNext>{t.rich('app:solveOverlappingOnAmeliScreen.body.paragraph.second')}</ParagraphNext>
      <ParagraphNext>{t.rich('app:solveOverlappingOnAmeliScreen.body.paragraph.third')}</ParagraphNext>
      <ParagraphNext>{t('app:solveOverlappingOnAmeliScreen.body.paragraph.fourth')}</ParagraphNext>
    </HelpPage>
  )
}
