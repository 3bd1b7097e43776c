import type { CareEventDetailsRecord, CareEventKey } from '@/api-sdk/be/records/careEvent'
import { Box, HStack, ListHeader, ListItem, Text, VStack, type TextProps } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useOpen, useT } from '../../typed'
import { outOfPocket } from './outOfPocket'

interface Props {
  care: CareEventDetailsRecord
  careEventKey: CareEventKey
}

export function CostBreakdown({ care, careEventKey }: Props) {
  const t = useT()
  const open = useOpen()
  return (
    <>
      <ListHeader title={t('app:careCaseJournal.costBreakdown.title')} />
      <VStack gap="$px8" sx={{ marginBottom: '$px8' }}>
        <Line
          label={t('app:careCaseJournal.details.totalPriceTitle')}
          cents={care.totalAmountInvoicedInCents}
        />
        <Line
          label={t('app:careCaseJournal.details.reimbursedByMutualiteTitle')}
          cents={care.totalAmountCoveredByMutualityInCents}
        />
        <Line
          label={t('app:careCaseJournal.costBreakdown.kivo')}
          cents={care.totalAmountCoveredByKivoInCents}
        />
        <Box sx={{ height: 1, backgroundColor: 'grey200' }} />
        <Line label={t('app:careCaseJournal.costBreakdown.member')} cents={outOfPocket(care)} weight="bold" />
      </VStack>
      <ListItem
        title={t('app:careCaseJournal.costBreakdown.careActs')}
        decorProps={{ type: 'emoji', visual: '🧾' }}
        onPress={open('CareEventCareActsDetails', { careEventKey })}
      />
      {/* A care of which we pay nothing has no payment to look for. */}
      {(care.totalAmountCoveredByKivoInCents !== 0 || care.payments.length > 0) && (
        <ListItem
          title={t('app:careCaseJournal.paymentDetails.title')}
          decorProps={{ type: 'emoji', visual: '💶' }}
          onPress={open('CareEventPaymentsDetail', { careEventKey })}
        />
      )}
    </>
  )
}

const Line = ({ label, cents, weight }: { label: string; cents: number; weight?: TextProps['weight'] }) => (
  <HStack accessible gap="$px16" sx={{ justifyContent: 'space-between' }}>
    <Text weight={weight} sx={{ flexShrink: 1 }}>
      {label}
    </Text>
    <Text weight={weight}>{formatCentsAmountWithCurrency(cents, 2)}</Text>
  </HStack>
)
