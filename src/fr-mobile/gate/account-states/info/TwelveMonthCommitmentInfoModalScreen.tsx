import { HeadingNext, ParagraphNext } from '@/design-system'
import { useT } from '../../../typed'
import { InfoPage } from './InfoPage'

export default function TwelveMonthCommitmentInfoModal() {
  const t = useT()
  return (
    <InfoPage>
      <HeadingNext level="h2" size="sm">
        {t('onboarding:twelveMonthCommitmentInfoModal.body.header')}
      </HeadingNext>
      {(['first', 'second', 'third', 'fourth'] as const).map((rank) => (
        <ParagraphNext key={rank}>
          {t.rich(`onboarding:twelveMonthCommitmentInfoModal.body.paragraph.${rank}`)}
        </ParagraphNext>
      ))}
    </InfoPage>
  )
}
