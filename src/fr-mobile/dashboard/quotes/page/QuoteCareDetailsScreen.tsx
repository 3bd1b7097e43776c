import type { ReactNode } from 'react'
import type { QuoteLine } from '@/api-sdk/fr/insurance/quotes'
import { BaseText, BottomSheet, HStack, Icon, Tag, VStack } from '@/design-system'
import { datetimeFromString } from '@/foundation/dates'
import { formatCentsAmountWithCurrency, formatNumber } from '@/foundation/money'
import { useLocale } from '@/foundation/texts'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { StatusAlert } from '../../claims/detail/alerts/StatusAlert'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { Sum } from './figures'
import { splitLine } from './sums'

export default function QuoteCareDetailsScreen({ route }: FrScreen<'QuoteCareDetailsModal'>) {
  const { quoteLine, estimationDate, title } = route.params
  const t = useT()
  const split = splitLine(quoteLine)
  return (
    <BottomSheet.View title={title} closeButton="close">
      <VStack gap="$px24">
        <Sum
          refund={t('frShared:quoteCareActDetailsModal.reimbursementBreakdown.refund', {
            amount: formatCentsAmountWithCurrency(quoteLine.totalReimbursement),
            count: quoteLine.totalReimbursement / 100,
          })}
          rest={t('frShared:quoteCareActDetailsModal.reimbursementBreakdown.outOfPocket', {
            amount: formatCentsAmountWithCurrency(split.leftover),
          })}
          split={split}
          total={quoteLine.totalAmount}
        />
        <QuoteCareSSCoverage quoteLine={quoteLine} />
        <QuoteCareKivoCoverage quoteLine={quoteLine} estimationDate={estimationDate} />
      </VStack>
    </BottomSheet.View>
  )
}

function QuoteCareSSCoverage({ quoteLine }: { quoteLine: QuoteLine }) {
  const t = useT()
  const open = useOpen()
  const rate = formatNumber(quoteLine.ssPaymentRate ?? 0, useLocale())
  const doubt = ({ unknown: 'unknown', no: 'isNotOptam', yes: undefined } as const)[
    quoteLine.isOptamOrSecteur1
  ]
  return (
    <Section title={t('frShared:quoteCareActDetailsModal.ssCoverage.title')}>
      <HStack gap="$px8" sx={{ alignItems: 'flex-end', justifyContent: 'space-between', flexWrap: 'wrap' }}>
        <Term label={t('frShared:quoteCareActDetailsModal.ssCoverage.ssBase')}>
          {formatCentsAmountWithCurrency(quoteLine.ssBase, 2)}
        </Term>
        <Operator sign="×" />
        <Term label={t('frShared:quoteCareActDetailsModal.ssCoverage.ssRate')}>{`${rate}\u00a0%`}</Term>
        <Operator sign="=" />
        <Term label={t('frShared:quoteCareActDetailsModal.ssCoverage.ssRefund')} isResult>
          {formatCentsAmountWithCurrency(splitLine(quoteLine).ss, 2)}
        </Term>
      </HStack>
      {doubt && (
        <StatusAlert
          color="informative"
          icon={<Icon visual="RoundedInfo" />}
          text={
            <>
              {t(`frShared:quoteCareActDetailsModal.ssCoverage.optamAlert.${doubt}`)}{' '}
              <InlineLink
                onPress={open('HelpArticleV2', { slug: 'medecins-conventionnes-optam-et-hors-optam' })}
              >
                {t('frShared:quoteCareActDetailsModal.ssCoverage.optamAlert.cta')}
              </InlineLink>
            </>
          }
        />
      )}
    </Section>
  )
}

function QuoteCareKivoCoverage(props: { quoteLine: QuoteLine; estimationDate?: string | null }) {
  const t = useT()
  const { kivo, otherInsurer } = splitLine(props.quoteLine)
  const amountOf = (cents: number) => ({ amount: formatCentsAmountWithCurrency(cents, 2) })
  return (
    <Section title={t('frShared:quoteCareActDetailsModal.kivoCoverage.title')}>
      <VStack>
        {otherInsurer !== 0 && (
          <BaseText>
            {t('frShared:quotePage.reimbursementBreakdown.parts.otherInsurer', amountOf(otherInsurer))}
          </BaseText>
        )}
        <BaseText>{t('frShared:quotePage.reimbursementBreakdown.parts.kivo', amountOf(kivo))}</BaseText>
        {props.estimationDate ? (
          <BaseText size="size14" color="grey700">
            {t('frShared:quoteCareActDetailsModal.kivoCoverage.estimatedOn', {
              date: datetimeFromString(props.estimationDate),
            })}
          </BaseText>
        ) : null}
      </VStack>
    </Section>
  )
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack gap="$px12">
    <BaseText role="heading" aria-level={2} weight="medium">
      {title}
    </BaseText>
    {children}
  </VStack>
)

const Term = ({ label, isResult, children }: { label: string; isResult?: boolean; children: string }) => (
  <VStack accessible>
    <BaseText size="size14" color="grey700">
      {label}
    </BaseText>
    <BaseText weight={isResult ? 'medium' : undefined}>{children}</BaseText>
  </VStack>
)

const Operator = ({ sign }: { sign: string }) => (
  <VStack>
    <Tag color="lightgrey">{sign}</Tag>
  </VStack>
)
