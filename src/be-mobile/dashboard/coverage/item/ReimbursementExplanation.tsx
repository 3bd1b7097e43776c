import { useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { Id } from '@/api-sdk/core'
import { HStack, Paragraph, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency as euros } from '@/foundation/money'
import { useT } from '../../../typed'
import type { BlockOf } from '../catalogue/coverageItem'
import { Section } from './Section'

const RATE_OF = {
  hospitalization: 'hospitalizationRate',
  dental: 'dentalRate',
  severe_illness: 'severeIllnessesRate',
  daily_care: 'dailyCareRate',
} as const

// The example, in cents.
const INVOICE = 10_000
const MUTUALITY = 6000
const REMAINING = INVOICE - MUTUALITY

const words = { size: 'size16', color: 'grey700', sx: { marginBottom: 0 } } as const

interface Props {
  block: BlockOf<'reimbursementExample'>
  beneficiaryId: Id
}

export function ReimbursementExplanation({ block, beneficiaryId }: Props) {
  const t = useT()
  const rate = useHealthCoverageQuery(beneficiaryId).data?.[RATE_OF[block.coverageType]]
  // An item of which nothing is paid shows only while the choice of flexible benefits is on hold.
  if (!rate) return null

  const kivo = Math.round((REMAINING * rate) / 100)
  const shares = [
    ['mutuality', MUTUALITY],
    ['kivo', kivo],
    ['you', REMAINING - kivo],
  ] as const
  return (
    <Section title={t('app:coverage.reimbursementExplanation.title')}>
      <Paragraph {...words}>
        {t.rich('app:coverage.reimbursementExplanation.firstParagraph', {}, { coverage: rate })}
      </Paragraph>
      {rate === 100 ? null : (
        <>
          <Paragraph {...words}>
            {t('app:coverage.reimbursementExplanation.secondParagraph', {
              invoicePrice: euros(INVOICE),
              mutualityReimbursement: euros(MUTUALITY),
              coverage: rate,
              remaining: euros(REMAINING),
            })}
          </Paragraph>
          <HStack gap="$px8" sx={{ padding: '$px16', borderRadius: '$px12', backgroundColor: 'grey50' }}>
            {shares.map(([payer, cents]) => (
              <VStack key={payer} accessible gap="$px4" sx={{ flex: 1, alignItems: 'center' }}>
                <Text size="size12" color="grey700" textAlign="center" sx={{ textTransform: 'uppercase' }}>
                  {t(`app:coverage.reimbursementExplanation.${payer}`)}
                </Text>
                <Text weight="bold">{euros(cents)}</Text>
              </VStack>
            ))}
          </HStack>
        </>
      )}
    </Section>
  )
}
