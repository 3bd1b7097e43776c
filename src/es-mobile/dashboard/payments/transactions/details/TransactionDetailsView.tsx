import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useGetTransactionAllowance, type Transaction, type TransactionKey } from '@/api-sdk/es/transactions'
import { Box, Heading, Tag, Text, VStack } from '@/design-system'
import { Bone } from '@/shared/common-mobile/screens/LoadingList'
import { InlineError } from '../../../../screens/InlineError'
import { useT } from '../../../../typed'
import { BenefitIcon } from '../BenefitIcon'
import { amountOf, dateOf, isHealthInsurance, isVoid, statusOf, titleOf } from '../transactions'
import { HealthInsurancePaidBy } from './HealthInsurancePaidBy'
import { DetailsItem } from '../../../../screens/DetailsItem'
import { TransactionPaidWith } from './TransactionPaidWith'
import { TransactionTaxSavings } from './TransactionTaxSavings'

interface Props {
  transaction: Transaction
  /** What the route names. Either this or the record may lack the benefit. */
  asked: TransactionKey
}

export function TransactionDetailsView({ transaction, asked }: Props) {
  const t = useT()
  const status = statusOf(transaction)
  return (
    <>
      <VStack gap="$px4" sx={{ alignItems: 'center', marginBottom: '$px16' }}>
        <BenefitIcon benefitType={transaction.benefitType} size="lg" />
        <Heading variant="sm" textAlign="center" marginBottom={0}>
          {titleOf(transaction)}
        </Heading>
        <Text
          size="size32"
          weight="medium"
          sx={isVoid(transaction) ? { textDecorationLine: 'line-through' } : undefined}
        >
          {amountOf(transaction, t)}
        </Text>
        {status && (
          <Box>
            <Tag highContrast color={status === 'refund' ? 'blue' : 'grey'}>
              {t(`app:payments.status.${status}`)}
            </Tag>
          </Box>
        )}
        <Text color="grey700">{dateOf(transaction, 'date')}</Text>
      </VStack>
      <TransactionCategory benefitType={transaction.benefitType} />
      <WhoPaid
        {...asked}
        benefitType={transaction.benefitType ?? asked.benefitType}
        effectiveAt={transaction.effectiveAt}
      />
    </>
  )
}

function TransactionCategory({ benefitType }: Pick<Transaction, 'benefitType'>) {
  const t = useT()
  const category = isHealthInsurance(benefitType)
    ? 'health'
    : (['food', 'transport', 'nursery', 'learning'] as const).find((type) => type === benefitType)
  if (!category) return null
  return (
    <DetailsItem
      visual="Label"
      title={t('app:payments.transactionDetails.category.title')}
      value={t(`app:payments.transactionDetails.category.${category}`)}
    />
  )
}

function WhoPaid({ ref, benefitType, effectiveAt }: TransactionKey & Pick<Transaction, 'effectiveAt'>) {
  const t = useT()
  const { data, isLoading, isError, refetch } = useGetTransactionAllowance({ ref, benefitType })
  const day = useContractInfoQuery().data?.companyPayCutoffDay
  if (isLoading)
    return (
      <VStack gap="$px24" sx={{ paddingVertical: '$px24' }}>
        <Bone width="70%" />
        <Bone width="50%" />
      </VStack>
    )
  if (!data || !benefitType) return isError ? <InlineError onPress={refetch} /> : null

  const split = {
    consumedAllowance: data.consumedAllowance ?? 0,
    consumedSalarySacrifice: data.consumedSalarySacrifice ?? 0,
  }
  return (
    <>
      {isHealthInsurance(benefitType) ? (
        <HealthInsurancePaidBy {...split} effectiveAt={effectiveAt} />
      ) : (
        <TransactionPaidWith benefitType={benefitType} {...split} effectiveAt={effectiveAt} />
      )}
      {day && split.consumedSalarySacrifice > 0 ? (
        <Text size="size12" color="grey700" sx={{ marginLeft: 52 }}>
          {t('app:payments.transactionDetails.payCutoff', { day })}
        </Text>
      ) : null}
      <TransactionTaxSavings benefitType={benefitType} taxSavings={data.taxSavings ?? 0} />
    </>
  )
}
