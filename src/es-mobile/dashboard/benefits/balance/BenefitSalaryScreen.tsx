import { ListHeader, Paragraph, Text } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT, type EsScreen } from '../../../typed'
import { DetailsItem } from '../../../screens/DetailsItem'
import { balanceAmounts } from '../amounts'
import { BalancePage } from './BalancePage'

export default function BenefitSalaryScreen({ route }: EsScreen<'BenefitSalary'>) {
  const t = useT()
  const benefitType = route.params?.benefitType
  const tags = { p: <Paragraph color="grey700" />, strong: <Text weight="medium" /> }
  return (
    <BalancePage
      benefitType={benefitType}
      title={t('app:benefits.sections.balance.salaryInfo.title')}
      amountOf={(one) => balanceAmounts(one).availableFromSalary}
    >
      {(balance) => (
        <>
          {(benefitType === 'food' || benefitType === 'transport') &&
            t.rich(`app:benefits.${benefitType}.balance.salaryInfo.description`, tags)}
          <ListHeader title={t('app:benefits.sections.balance.salaryInfo.details.title')} />
          <DetailsItem
            visual="Calculator"
            title={t('app:benefits.sections.balance.salaryInfo.details.spendingLimit')}
            value={formatCentsAmountWithCurrency(balance.spendingLimit - balance.totalAllowance)}
            explanation={{
              title: t('app:benefits.sections.balance.salaryInfo.spendingLimit.title'),
              body: (
                <Paragraph>
                  {t('app:benefits.sections.balance.salaryInfo.spendingLimit.description')}
                </Paragraph>
              ),
            }}
          />
          <DetailsItem
            visual="Reply"
            title={t('app:benefits.sections.balance.salaryInfo.details.spent')}
            value={formatCentsAmountWithCurrency(balance.consumedSalarySacrifice)}
          />
        </>
      )}
    </BalancePage>
  )
}
