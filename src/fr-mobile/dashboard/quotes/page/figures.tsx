import type { Quote } from '@/api-sdk/fr/insurance/quotes'
import { BaseText, Box, ListHeader, ListItem } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { ReimbursementListItem } from '../../coverage/repartition/legend'
import { ReimbursementsRepartitionChart } from '../../coverage/repartition/ReimbursementsRepartitionChart'
import { useT } from '../../../typed'
import type { QuoteProps } from '../QuoteDocuments'
import { getResultGroup } from './rules'
import { getQuoteTotal, splitQuote, toShares, type Split } from './sums'

interface SumProps {
  refund: string
  /** After the refund, in grey. */
  rest: string
  split: Split
  total: number
}

/** The sum and the bar, of a quote or of one act. */
export function Sum({ refund, rest, split, total }: SumProps) {
  return (
    <Box>
      <BaseText role="heading" aria-level={2} size="size18" weight="medium">
        {refund} <BaseText color="grey700">{rest}</BaseText>
      </BaseText>
      <Box sx={{ marginTop: '$px12', marginBottom: '$px8' }}>
        <ReimbursementsRepartitionChart {...toShares(split, total)} />
      </Box>
    </Box>
  )
}

const PAYERS = ['ss', 'otherInsurer', 'kivo', 'leftover'] as const

export function QuoteReimbursementBreakdown({ quote }: { quote: Quote }) {
  const t = useT()
  const split = splitQuote(quote)
  const total = getQuoteTotal(quote)
  return (
    <Box>
      <Sum
        refund={t('frShared:quotePage.reimbursementBreakdown.title.refund', {
          amount: formatCentsAmountWithCurrency(quote.totalReimbursement),
          count: quote.totalReimbursement / 100,
        })}
        rest={t('frShared:quotePage.reimbursementBreakdown.title.total', {
          total: formatCentsAmountWithCurrency(total),
        })}
        split={split}
        total={total}
      />
      {PAYERS.filter((payer) => payer !== 'otherInsurer' || split.otherInsurer !== 0).map((payer) => {
        const name = payer === 'leftover' ? 'member' : payer
        const amount = formatCentsAmountWithCurrency(split[payer], 2)
        const title = t(`frShared:quotePage.reimbursementBreakdown.parts.${name}`, { amount })
        return <ReimbursementListItem key={payer} source={payer} title={title} />
      })}
    </Box>
  )
}

export function QuoteCareActs({ quote, document, open }: QuoteProps & { quote: Quote }) {
  const t = useT()
  const estimationDate = getResultGroup(document)?.estimatedAt ?? quote.emailSentAt
  return (
    <Box>
      <ListHeader title={t('frShared:quotePage.careActs.title')} />
      {quote.lines.map((quoteLine, index) => {
        const title = `${index + 1}. ${quoteLine.desc}`
        return (
          <ListItem
            key={quoteLine.id}
            title={title}
            subtitle={t('frShared:quotePage.careActs.refundDetail', {
              amount: formatCentsAmountWithCurrency(quoteLine.totalReimbursement),
              total: formatCentsAmountWithCurrency(quoteLine.totalAmount),
              count: quoteLine.totalReimbursement / 100,
            })}
            onPress={open('QuoteCareDetailsModal', { quoteLine, estimationDate, title })}
          />
        )
      })}
    </Box>
  )
}
