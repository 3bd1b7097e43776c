import { BottomSheet, Button, Paragraph, Text } from '@/design-system'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT } from '../../../typed'

export function ReplaceCardBottomSheet(sheet: { visible: boolean; onClose(): void }) {
  const t = useT()
  const { displayIntercomComposer } = useDisplayIntercom()
  return (
    <BottomSheet.Modal {...sheet} closeButton="close" title={t('app:paymentProfile.cardReplace.title')}>
      <Paragraph>
        <Text weight="medium">{t('app:paymentProfile.cardReplace.descriptionEmphasized')}</Text>{' '}
        {t('app:paymentProfile.cardReplace.description')}
      </Paragraph>
      <BottomSheet.Actions>
        <Button
          size="lg"
          onPress={() => displayIntercomComposer(t('app:paymentProfile.cardReplace.intercom'))}
        >
          {t('app:paymentProfile.cardReplace.cta')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
