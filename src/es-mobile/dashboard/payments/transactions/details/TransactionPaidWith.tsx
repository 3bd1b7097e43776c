import { useGetUserBenefitsBalances } from '@/api-sdk/es/benefits'
import { Li, Paragraph, Ul } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../../typed'
import { DetailsItem } from '../../../../screens/DetailsItem'
import { usePayingCompany } from './usePayingCompany'

interface Props {
  benefitType: string
  consumedAllowance: number
  consumedSalarySacrifice: number
  effectiveAt: string
}

export function TransactionPaidWith(props: Props) {
  const { benefitType, consumedAllowance, consumedSalarySacrifice, effectiveAt } = props
  const t = useT()
  const companyName = usePayingCompany(effectiveAt)
  if (!consumedAllowance && !consumedSalarySacrifice) return null

  const withAllowance = consumedSalarySacrifice ? 'allowanceAndSalary' : 'allowance'
  const source = consumedAllowance ? withAllowance : 'salary'
  const otherUse = benefitType === 'transport' ? 'transportation' : 'default'
  const use = benefitType === 'food' ? 'food' : otherUse
  const bodies = {
    allowance: (
      <Paragraph>
        {t(`app:payments.transactionDetails.paidWith.modal.allowance.content.${use}`, { companyName })}
      </Paragraph>
    ),
    salary: <FromSalary benefitType={benefitType} />,
    allowanceAndSalary: (
      <>
        <Paragraph>
          {t('app:payments.transactionDetails.paidWith.modal.allowanceAndSalary.content.intro')}
        </Paragraph>
        <Ul>
          <Li>
            {t('app:payments.transactionDetails.paidWith.modal.allowanceAndSalary.content.item1', {
              companyName,
            })}
          </Li>
          <Li>{t('app:payments.transactionDetails.paidWith.modal.allowanceAndSalary.content.item2')}</Li>
        </Ul>
        <Paragraph>
          {t('app:payments.transactionDetails.paidWith.modal.allowanceAndSalary.content.conclusion')}
        </Paragraph>
      </>
    ),
  }
  return (
    <DetailsItem
      visual="Bills"
      title={t('app:payments.transactionDetails.paidWith.title')}
      value={t(`app:payments.transactionDetails.paidWith.${source}`, {
        allowance: formatCentsAmountWithCurrency(consumedAllowance),
        salary: formatCentsAmountWithCurrency(consumedSalarySacrifice),
      })}
      explanation={
        companyName
          ? {
              title: t(`app:payments.transactionDetails.paidWith.modal.${source}.title`),
              body: bodies[source],
            }
          : undefined
      }
    />
  )
}

function FromSalary({ benefitType }: Pick<Props, 'benefitType'>) {
  const t = useT()
  const balance = useGetUserBenefitsBalances().data?.find((one) => one.benefitType === benefitType)
  const member = balance && balance.totalAllowance > 0 ? 'memberWithAllowance' : 'memberWithoutAllowance'
  return <Paragraph>{t(`app:payments.transactionDetails.paidWith.modal.salary.content.${member}`)}</Paragraph>
}
