import { Emoji, HStack, ParagraphNext } from '@/design-system'
import { useT } from '../../../typed'
import { InfoPage } from './InfoPage'

export default function NTTInfoModal() {
  const t = useT()
  return (
    <InfoPage title={t('app:nttInfoModal.title')} closesOn="right">
      <ParagraphNext>{t('app:nttInfoModal.body.paragraph.first')}</ParagraphNext>
      <ParagraphNext>{t('app:nttInfoModal.body.paragraph.second')}</ParagraphNext>
      <ParagraphNext>{t.rich('app:nttInfoModal.body.paragraph.third')}</ParagraphNext>
      <HStack gap="$px8">
        <Emoji visual="👉" size={16} sx={{ marginTop: '$px4' }} />
        <ParagraphNext sx={{ flex: 1 }}>{t('app:nttInfoModal.body.paragraph.fourth')}</ParagraphNext>
      </HStack>
    </InfoPage>
  )
}
