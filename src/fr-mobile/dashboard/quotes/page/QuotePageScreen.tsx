import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import {
  useQuotesCoverageComputationResultGroupsQuotesQuery,
  type Quote,
} from '@/api-sdk/fr/insurance/quotes'
import { Alert, BaseText, TabList, Timeline, VStack } from '@/design-system'
import { datetimeFromString, parseDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useOtherCovers } from '../../../policy/otherCovers'
import { getHeldOption, useHealthPlanPolicy } from '../../../policy/policyOptions'
import { useMyCoverPeriod } from '../../../policy/useMyCoverPeriod'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { DocumentWrapper, QuoteDocuments, type QuoteProps } from '../QuoteDocuments'
import { QuoteFrame } from '../QuoteFrame'
import { QuoteReprocessing } from '../reprocess/QuoteReprocessing'
import { useQuoteDocument } from '../useQuoteDocument'
import { QuoteNotRefundedAlert, QuoteOptionComparison, QuoteRejectionReason } from './alerts'
import { QuoteCareActs, QuoteReimbursementBreakdown } from './figures'
import { QuoteFooter } from './QuoteFooter'
import {
  getRejection,
  getResultGroup,
  getValidity,
  isQuoteInProgress,
  isQuoteRejected,
  isQuoteValidated,
} from './rules'

export default function QuotePageScreen({ route }: FrScreen<'QuotePage'>) {
  const t = useT()
  const open = useOpen()
  const { documents, document } = useQuoteDocument(route.params.quoteInsuranceDocumentId)
  const { policy, policyOptionSettings: settings } = useHealthPlanPolicy(useCurrentUserId())
  const cover = useMyCoverPeriod(policy)
  const otherCovers = useOtherCovers() ?? []
  const today = parseDate(useToday())
  const quotes = useQuotesCoverageComputationResultGroupsQuotesQuery(
    getResultGroup(document)?.quotesCoverageComputationResultGroupId,
  )

  if (!document) return <PendingPage queries={[documents]} mayBeGone />
  if (quotes.isEnabled && !quotes.data) return <PendingPage queries={[quotes]} />

  // Whatever isn't known of the covers can't end the estimate sooner than usual.
  const validity = getValidity(document, cover, otherCovers, settings && getHeldOption(settings))
  const isExpired = validity && validity.validUntil < today
  const Block = isQuoteInProgress(document)
    ? QuoteInProgress
    : isQuoteRejected(document)
      ? QuoteRejected
      : QuoteEstimated
  return (
    <QuoteFrame
      quoteId={document.policyScopedId}
      subtitle={validity && t(`frShared:quotePage.header.${isExpired ? 'expired' : 'subtitle'}`, validity)}
    >
      <Block key={document.id} document={document} quotes={quotes.data} isExpired={isExpired} open={open} />
    </QuoteFrame>
  )
}

interface EstimatedProps extends QuoteProps {
  quotes?: Quote[]
  isExpired?: boolean
}

/** Validated, or not refunded. An estimate that was only e-mailed has no amounts here: its document does. */
function QuoteEstimated({ quotes = [], isExpired, ...props }: EstimatedProps) {
  // The position is kept and not the quote, so that the amounts follow every refresh.
  const [chosen, choose] = useState(0)
  const position = chosen < quotes.length ? chosen : 0
  const quote = quotes[position]
  const isValidated = isQuoteValidated(props.document)
  const t = useT()
  return (
    <>
      {!isValidated && <QuoteNotRefundedAlert quote={quote} />}
      {quotes.length > 1 && <QuoteSelection quotes={quotes} position={position} onSelect={choose} />}
      <VStack gap="$px8">
        {quote ? (
          <>
            <QuoteReimbursementBreakdown quote={quote} />
            {/* The present cover may have other options than the one of the estimate. */}
            {isValidated && !isExpired && <QuoteOptionComparison quote={quote} open={props.open} />}
            <QuoteCareActs quote={quote} {...props} />
          </>
        ) : (
          isValidated && <Alert variant="informative">{t('app:quoteDetailsScreen.validated')}</Alert>
        )}
        <QuoteDocuments {...props} />
        <QuoteReprocessing {...props} showReprocessCTA isExpired={isExpired} />
      </VStack>
      <QuoteFooter document={props.document} withFAQ />
    </>
  )
}

interface SelectionProps {
  quotes: Quote[]
  position: number
  onSelect(position: number): void
}

function QuoteSelection({ quotes, position, onSelect }: SelectionProps) {
  const t = useT()
  const title = t('frShared:quotePage.selection.title')
  return (
    <VStack gap="$px4">
      <BaseText color="grey700">{title}</BaseText>
      <TabList
        aria-label={title}
        items={quotes.map((_, index) => ({
          title: t('frShared:quotePage.selection.tabTitle', { index: index + 1 }),
        }))}
        selectedIndex={position}
        onPress={onSelect}
        style={{ marginHorizontal: -16 }}
      />
    </VStack>
  )
}

function QuoteRejected({ document, open }: QuoteProps) {
  return (
    <>
      <VStack gap="$px8">
        <QuoteRejectionReason rejection={getRejection(document)} open={open} />
        <QuoteDocuments document={document} open={open} />
      </VStack>
      <QuoteFooter document={document} />
    </>
  )
}

function QuoteInProgress({ document, open }: QuoteProps) {
  const t = useT()
  return (
    <>
      <Timeline.Container>
        <Timeline.Step
          status="success"
          title={t('frShared:quotePage.inProgressTimeline.step.first.title')}
          additionalInfo={t('frShared:quotePage.inProgressTimeline.step.first.subtitle', {
            quoteDate: datetimeFromString(document.createdAt),
          })}
        >
          <BaseText color="grey700">{t('frShared:quotePage.inProgressTimeline.step.first.message')}</BaseText>
          <DocumentWrapper document={document} open={open} />
        </Timeline.Step>
        <Timeline.Step status="nextUp" title={t('frShared:quotePage.inProgressTimeline.step.second.title')}>
          {t('frShared:quotePage.inProgressTimeline.step.second.message')}
        </Timeline.Step>
      </Timeline.Container>
      <QuoteReprocessing document={document} open={open} />
      <QuoteFooter document={document} />
    </>
  )
}
