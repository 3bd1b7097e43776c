import { Box, Heading, ParagraphNext, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency as money, formatPercentage } from '@/foundation/money'
import { ReimbursementsRepartitionChart } from '../../repartition/ReimbursementsRepartitionChart'
import { FLAT_RATE_CHARGE } from '../../../../policy/flatRateCharge'
import { useT } from '../../../../typed'
import { ReimbursementPart } from './ReimbursementPart'
import { getReimbursementParts, SECU_BRSS_PERCENTAGE, type Sample } from './reimbursementParts'

export function SampleReimbursement(sample: Sample) {
  const t = useT()
  const { amountCents, percentage } = getReimbursementParts(sample)
  const percent = formatPercentage(sample.coverage)
  return (
    <VStack gap="$px12">
      <Heading variant="xs" marginBottom={0}>
        {t('frShared:coverageTable.reimbursementExplanationModal.headingTitle', {
          amount: money(sample.totalCents),
        })}
      </Heading>
      <ParagraphNext>
        {t('frShared:coverageTable.reimbursementExplanationModal.listItem.description', {
          brss: money(sample.brssCents),
          maxReimbursement: money(amountCents.maxReimbursementCents),
          percent,
        })}
      </ParagraphNext>
      <ReimbursementsRepartitionChart
        ssPercent={percentage.ss}
        kivoPercent={percentage.kivo}
        leftoverPercent={percentage.user}
      />
      <Box>
        <ReimbursementPart
          source="ss"
          title={t('frShared:coverageTable.reimbursementExplanationModal.listItem.first.title', {
            secuPart: money(amountCents.ss),
          })}
          description={t('frShared:coverageTable.reimbursementExplanationModal.listItem.first.subtitle', {
            percent: formatPercentage(SECU_BRSS_PERCENTAGE),
            franchise: money(FLAT_RATE_CHARGE),
          })}
        />
        <ReimbursementPart
          source="kivo"
          title={t('frShared:coverageTable.reimbursementExplanationModal.listItem.second.title', {
            kivoReimbursement: money(amountCents.kivo),
          })}
          description={t('frShared:coverageTable.reimbursementExplanationModal.listItem.second.subtitle', {
            percent,
          })}
        />
        <ReimbursementPart
          source="leftover"
          title={t('frShared:coverageTable.reimbursementExplanationModal.listItem.third.title', {
            userPart: money(amountCents.user),
          })}
        />
      </Box>
    </VStack>
  )
}
