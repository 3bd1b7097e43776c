import { Paragraph } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../../typed'
import { DetailsItem } from '../../../../screens/DetailsItem'
import { usePayingCompany } from './usePayingCompany'

interface Props {
  consumedAllowance: number
  consumedSalarySacrifice: number
  effectiveAt: string
}

export function HealthInsurancePaidBy({ consumedAllowance, consumedSalarySacrifice, effectiveAt }: Props) {
  const t = useT()
  const companyName =
    usePayingCompany(effectiveAt) || t('app:payments.transactionDetails.healthInsurancePaidBy.unnamedCompany')
  if (!consumedAllowance && !consumedSalarySacrifice) return null

  const withCompany = consumedSalarySacrifice ? 'companyAndMember' : 'company'
  const payer = consumedAllowance ? withCompany : 'member'
  const companyAmount = formatCentsAmountWithCurrency(consumedAllowance)
  const memberAmount = formatCentsAmountWithCurrency(consumedSalarySacrifice)
  return (
    <DetailsItem
      visual="Bills"
      title={t('app:payments.transactionDetails.healthInsurancePaidBy.title')}
      value={
        payer === 'company'
          ? companyName
          : t(`app:payments.transactionDetails.healthInsurancePaidBy.${payer}`, {
              companyName,
              companyAmount,
              memberAmount,
            })
      }
      explanation={{
        title: t('app:payments.transactionDetails.healthInsurancePaidBy.modal.title'),
        body: (
          <Paragraph>
            {t(`app:payments.transactionDetails.healthInsurancePaidBy.modal.${payer}`, {
              companyName,
              amount: companyAmount,
            })}
          </Paragraph>
        ),
      }}
    />
  )
}
