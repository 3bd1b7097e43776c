import { useWindowDimensions } from 'react-native'
import type { CareActInfo } from '@/api-sdk/be/records/careEvent'
import { HStack, Strong, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { careActTitle } from '../../../formats/details/detailLabels'
import { useT } from '../../../typed'
import { CareActRefusalComments } from './RefusalComments'

/** An amount fits in it, in letters of the usual size. */
const COLUMN_WIDTH = 84
const quiet = { size: 'size14', color: 'grey700' } as const

export function CareActItem({ careAct }: { careAct: CareActInfo }) {
  const t = useT()
  const { fontScale } = useWindowDimensions()
  const { quantity } = careAct
  const description = [careAct.actIdCode, careAct.description].filter(Boolean).join(' - ')
  const shares = [
    ['mutualite', careAct.amountCoveredByMutualityInCents],
    ['kivo', careAct.amountCoveredByKivoInCents],
    ['member', careAct.amountPaidInCents - careAct.amountCoveredByKivoInCents],
  ] as const

  return (
    <VStack sx={{ marginTop: '$px8', marginBottom: '$px32' }}>
      <HStack accessible gap="$px16" sx={{ justifyContent: 'space-between' }}>
        <Strong sx={{ flexShrink: 1 }}>{careActTitle(careAct.careActType, t)}</Strong>
        <Strong>{formatCentsAmountWithCurrency(careAct.amountInvoicedInCents, 2)}</Strong>
      </HStack>
      {description ? <Text {...quiet}>{description}</Text> : null}
      {(quantity ?? 0) > 1 && (
        <Text {...quiet}>{t('app:careCaseJournal.outOfPocketDetails.quantity', { quantity })}</Text>
      )}
      <HStack gap="$px4" sx={{ flexWrap: 'wrap', marginTop: '$px12' }}>
        {shares.map(([payer, cents]) => (
          <VStack key={payer} accessible sx={{ flexGrow: 1, flexBasis: COLUMN_WIDTH * fontScale }}>
            <Text size="size12" color="grey700" sx={{ textTransform: 'uppercase' }}>
              {t(`app:careCaseJournal.outOfPocketDetails.${payer}`)}
            </Text>
            <Text>{formatCentsAmountWithCurrency(cents, 2)}</Text>
          </VStack>
        ))}
      </HStack>
      <CareActRefusalComments careAct={careAct} />
    </VStack>
  )
}
