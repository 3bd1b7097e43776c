import { ListHeader, Paragraph } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT, type EsScreen } from '../../../typed'
import { DetailsItem } from '../../../screens/DetailsItem'
import { balanceAmounts } from '../amounts'
import { BalancePage } from './BalancePage'

export default function BenefitAllowanceScreen({ route }: EsScreen<'BenefitAllowance'>) {
  const t = useT()
  return (
    <BalancePage
      benefitType={route.params?.benefitType}
      title={t('app:benefits.sections.balance.allowanceInfo.title')}
      amountOf={(balance) => balanceAmounts(balance).leftOfAllowance}
    >
      {({ totalAllowance, consumedAllowance, resetDate }) => (
        <>
          <Paragraph color="grey700">
            {t('app:benefits.sections.balance.allowanceInfo.description')}
          </Paragraph>
          <ListHeader title={t('app:benefits.sections.balance.salaryInfo.details.title')} />
          <DetailsItem
            visual="Bills"
            title={t('app:benefits.sections.balance.allowanceInfo.total')}
            value={formatCentsAmountWithCurrency(totalAllowance)}
          />
          <DetailsItem
            visual="Reply"
            title={t('app:benefits.sections.balance.salaryInfo.details.spent')}
            value={formatCentsAmountWithCurrency(consumedAllowance)}
          />
          {resetDate ? (
            <DetailsItem
              visual="Calendar"
              title={t('app:benefits.sections.balance.allowanceInfo.reset')}
              value={formatDay(resetDate, 'date')}
            />
          ) : null}
        </>
      )}
    </BalancePage>
  )
}
