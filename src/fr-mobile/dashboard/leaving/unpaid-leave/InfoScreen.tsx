import { Button, ListItem } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../typed'
import { useUnpaidLeave } from './context'
import { FirstDebitRow, MonthlyCostRow } from './CostRows'

export default function InfoScreen({ navigation }: FrScreen<'UnpaidLeaveInfo'>) {
  const t = useT()
  const { isCovered, hasSigned } = useUnpaidLeave()
  const next = hasSigned ? 'UnpaidLeaveWaitingHellosign' : 'UnpaidLeaveBillingIban'
  const state = isCovered ? 'covered' : 'open'
  return (
    <StepPage
      emoji="☂️"
      title={t(`app:unpaidLeaveInfo.title.${state}`)}
      subtitle={t(
        hasSigned && !isCovered
          ? 'app:unpaidLeaveSummary.title.signed'
          : `app:unpaidLeaveInfo.subtitle.${state}`,
      )}
      footer={
        !isCovered && (
          <Button size="lg" onPress={() => navigation.navigate(next)}>
            {t('app:unpaidLeave.continue')}
          </Button>
        )
      }
    >
      <ListItem
        decorProps={{ type: 'icon', visual: 'HeartCheck' }}
        title={t('app:unpaidLeaveInfo.cover.title')}
        subtitle={t('app:unpaidLeaveInfo.cover.subtitle')}
      />
      <MonthlyCostRow />
      {!isCovered && <FirstDebitRow />}
    </StepPage>
  )
}
