import { HeadingNext, ParagraphNext } from '@/design-system'
import { useT } from '../../../typed'
import { InfoPage } from './InfoPage'

export default function IBANInfoModal() {
  const t = useT()
  return (
    <InfoPage>
      <HeadingNext level="h2" size="sm">
        {t('app:ibanInfoModal.body.header.first')}
      </HeadingNext>
      <ParagraphNext>{t('app:ibanInfoModal.body.paragraph.first')}</ParagraphNext>
      <ParagraphNext>{t('app:ibanInfoModal.body.paragraph.second')}</ParagraphNext>
      <HeadingNext level="h2" size="sm" sx={{ marginTop: '$px12' }}>
        {t('app:ibanInfoModal.body.header.second')}
      </HeadingNext>
      <ParagraphNext>{t('app:ibanInfoModal.body.paragraph.third')}</ParagraphNext>
    </InfoPage>
  )
}
