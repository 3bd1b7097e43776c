import { useUnpaidLeaveSettingsFromEmploymentQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import { Button, ListItem } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../typed'
import { useUnpaidLeave } from './context'
import { FirstDebitRow, MonthlyCostRow } from './CostRows'

export default function InfoScreen({ navigation }: FrScreen<'UnpaidLeaveInfo'>) {
  const t = useT()
  const { employmentId, isCovered, hasSigned } = useUnpaidLeave()
  const settings = useUnpaidLeaveSettingsFromEmploymentQuery(employmentId)
  if (!settings.data) return <PendingPage queries={[settings]} />

  // Whoever left before the signature was confirmed needn't sign again.
  const isSigned = hasSigned || settings.data.unpaidLeaveContract?.isSigned
  const next = isSigned ? 'UnpaidLeaveWaitingHellosign' : 'UnpaidLeaveBillingIban'
  const state = isCovered ? 'covered' : 'open'
  return (
    <StepPage
      emoji="☂️"
      title={t(`app:unpaidLeaveInfo.title.${state}`)}
      subtitle={t(`app:unpaidLeaveInfo.subtitle.${state}`)}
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
