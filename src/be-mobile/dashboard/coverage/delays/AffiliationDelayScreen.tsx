import { BottomSheet, Paragraph } from '@/design-system'
import { useT, type BeScreen } from '../../../typed'
import { lateJoinersRule } from './lateJoinersRule'

export default function AffiliationDelayScreen({
  route: { params },
}: BeScreen<'AddDependentConfirmationAffiliationDelayModal'>) {
  const t = useT()
  const rule = {
    thresholdMonths: params.affiliationDelayThresholdMonths,
    durationMonths: params.affiliationDelayDurationMonths,
  }
  return (
    <BottomSheet.View title={t('app:profile.affiliationDelay.modal.title')} closeButton="close">
      <Paragraph size="size16">{lateJoinersRule(rule, t)}</Paragraph>
      <Paragraph size="size16" weight="bold">
        {t('app:profile.affiliationDelay.modal.paragraph.second')}
      </Paragraph>
    </BottomSheet.View>
  )
}
