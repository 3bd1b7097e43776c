import { Paragraph, Strong } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../../typed'
import { isHealthInsurance } from '../transactions'
import { DetailsItem } from '../../../../screens/DetailsItem'

const SHEETS = {
  health: {
    title: 'app:payments.transactionDetails.taxSavings.healthModal.title',
    paragraphs: [
      'app:payments.transactionDetails.taxSavings.healthModal.description1',
      'app:payments.transactionDetails.taxSavings.healthModal.description2',
      'app:payments.transactionDetails.taxSavings.healthModal.description3',
    ],
  },
  other: {
    title: 'app:payments.transactionDetails.taxSavings.modal.title',
    paragraphs: ['app:payments.transactionDetails.taxSavings.modal.content'],
  },
} as const

export function TransactionTaxSavings({
  benefitType,
  taxSavings,
}: {
  benefitType: string
  taxSavings: number
}) {
  const t = useT()
  if (!taxSavings) return null
  const { title, paragraphs } = SHEETS[isHealthInsurance(benefitType) ? 'health' : 'other']
  return (
    <DetailsItem
      visual="Piggy"
      title={t('app:payments.transactionDetails.taxSavings.title')}
      value={formatCentsAmountWithCurrency(Math.abs(taxSavings))}
      explanation={{
        title: t(title),
        body: paragraphs.map((key) => <Paragraph key={key}>{t.rich(key, { strong: <Strong /> })}</Paragraph>),
      }}
    />
  )
}
