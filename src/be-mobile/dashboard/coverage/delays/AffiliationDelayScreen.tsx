import { BottomSheet, Paragraph } from '@/design-system'
import { useT, type BeScreen } from '../../../typed'

export default function AffiliationDelayScreen({
  route: { params },
}: BeScreen<'AddDependentConfirmationAffiliationDelayModal'>) {
  const t = useT()
  const months = (count: number) => t('app:profile.affiliationDelay.months', { count })
  return (
    <BottomSheet.View title={t('app:profile.affiliationDelay.modal.title')} closeButton="close">
      <Paragraph size="size16">
        {t('app:profile.affiliationDelay.modal.paragraph.first', {
          threshold: months(params.affiliationDelayThresholdMonths),
          duration: months(params.affiliationDelayDurationMonths),
        })}
      </Paragraph>
      <Paragraph size="size16" weight="bold">
        {t('app:profile.affiliationDelay.modal.paragraph.second')}
      </Paragraph>
    </BottomSheet.View>
  )
}
