import type { ReimbursementInfoEntry } from '@/api-sdk/fr/records/guarantee'
import { ParagraphNext, Text, VStack } from '@/design-system'
import { useOpen, useT } from '../../../../typed'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { OpticalNetworkCTA } from '../../../service-buttons/OpticalNetworkCTA'
import { hasEstimates, inEntryOrder } from '../guaranteeRules'

interface Props {
  entries: readonly ReimbursementInfoEntry[]
  isReimbursedBySecu: boolean
  /** Of the sub-guarantee. */
  shortCode: string
}

/** Partner opticians make them for less. */
const isForComplexGlasses = (shortCode: string) => /glasses/i.test(shortCode) && /complex/i.test(shortCode)

/** What the care costs on average, and what would be left to pay. */
export function Estimates({ entries, isReimbursedBySecu, shortCode }: Props) {
  if (!hasEstimates(entries)) return null
  return (
    <VStack gap="$px12">
      {inEntryOrder(entries).map((entry, index) => (
        <ReimbursementEstimateDetails key={index} {...entry} isReimbursedBySecu={isReimbursedBySecu} />
      ))}
      <EstimationsDisclaimer />
      {isForComplexGlasses(shortCode) && <OpticalNetworkCTA />}
    </VStack>
  )
}

function ReimbursementEstimateDetails(props: ReimbursementInfoEntry & Pick<Props, 'isReimbursedBySecu'>) {
  const { title, templatedAverageCost, templatedAverageOutOfPocket, isReimbursedBySecu } = props
  const t = useT()
  if (!templatedAverageCost || !templatedAverageOutOfPocket) return null
  const text = isReimbursedBySecu
    ? 'coverageTable:reimbursementData.reimbursedBySecuLabel'
    : 'coverageTable:reimbursementData.notReimbursedBySecuLabel'
  return (
    <VStack>
      {title ? (
        <Text size="size14" color="grey700">
          {title}
        </Text>
      ) : null}
      <ParagraphNext>{t.rich(text, {}, { templatedAverageCost, templatedAverageOutOfPocket })}</ParagraphNext>
    </VStack>
  )
}

function EstimationsDisclaimer() {
  const t = useT()
  const open = useOpen()
  return (
    <Text size="size14" color="grey700">
      {t('coverageTable:reimbursementData.estimationsDisclaimer.text')}{' '}
      <InlineLink onPress={open('ReimbursementEstimateDisclaimerModal')}>
        {t('coverageTable:reimbursementData.estimationsDisclaimer.moreInfo')}
      </InlineLink>
    </Text>
  )
}
