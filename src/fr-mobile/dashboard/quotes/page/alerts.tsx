import type { Quote } from '@/api-sdk/fr/insurance/quotes'
import { Alert, BaseText, Emoji, HStack, Icon, VStack } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useCanAddOption } from '../../../policy/useCanAddOption'
import { useT, type FrTextKey, type Open } from '../../../typed'
import { AlertButton, StatusAlert } from '../../claims/detail/alerts/StatusAlert'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import type { Rejection } from './rules'

/** Without an estimate in figures, nobody says here who covers what. */
export function QuoteNotRefundedAlert({ quote }: { quote?: Quote }) {
  const t = useT()
  const variant = quote && (quote.ssAmount ? 'notCoveredByKivo' : 'notCoveredByKivoAndSS')
  return (
    <Alert
      variant="informative"
      icon={null}
      title={t('frShared:quotePage.notRefundedAlert.title')}
      description={variant && t(`frShared:quotePage.notRefundedAlert.content.${variant}`)}
    />
  )
}

export function QuoteOptionComparison({ quote, open }: { quote: Quote; open: Open }) {
  const t = useT()
  const { isEnabled } = useFeatureFlags()
  const canAddOption = useCanAddOption(true)
  const withOption = quote.totalReimbursementWithOption ?? quote.totalReimbursement
  if (!isEnabled('quote-page-with-options') || !canAddOption || withOption === quote.totalReimbursement)
    return null
  const maxOptionReimbursement = formatCentsAmountWithCurrency(withOption)
  return (
    <StatusAlert
      color="informative"
      icon={<Icon visual="HeartAdd" />}
      title={t('frShared:quotePage.options.alertTitle')}
      text={t.rich('frShared:quotePage.options.alertDescription', {}, { maxOptionReimbursement })}
    >
      <AlertButton variant="secondary" onPress={open('QuoteOptionComparisonModal', { quote })}>
        {t('frShared:quotePage.options.alertCta')}
      </AlertButton>
    </StatusAlert>
  )
}

interface RejectionProps {
  rejection: Rejection
  open: Open
  onResend?(): void
}

export function QuoteRejectionReason({ rejection, open, onResend }: RejectionProps) {
  const t = useT()
  const leave = open('InsuranceTab')
  const { subreasons, text, canResend } = rejection

  function resend() {
    onResend?.()
    leave()
    open('QuoteDocuments')()
  }

  const reasons = subreasons.length ? (
    <Subreasons codes={subreasons} open={open} />
  ) : (
    <BaseText color="grey800">{text}</BaseText>
  )
  const description = (
    <VStack gap="$px12">
      {reasons}
      {canResend && <AlertButton onPress={resend}>{t('frShared:quotePage.rejected.cta')}</AlertButton>}
    </VStack>
  )
  return (
    <Alert
      variant="negative"
      isAnswer={false}
      icon={null}
      title={t('frShared:quotePage.rejected.title')}
      description={text || canResend ? description : undefined}
    />
  )
}

function Subreasons({ codes, open }: { codes: string[]; open: Open }) {
  const t = useT()
  const tags = {
    BrssHelpCenterLink: <InlineLink onPress={open('HelpArticleV2', { slug: 'devis-et-brss' })} />,
  }
  return (
    <>
      <VStack gap="$px4" sx={{ marginTop: '$px8' }}>
        {codes.map((code, index) => {
          const key = `frShared:quotePage.rejected.subreasons.${code}`
          return (
            <HStack key={index} gap="$px8" sx={{ alignItems: 'flex-start' }}>
              <Emoji visual="👉" size="size24" />
              <BaseText weight="medium" sx={{ flex: 1 }}>
                {t.fromServer(key) ? t.rich(key as FrTextKey, tags) : code}
              </BaseText>
            </HStack>
          )
        })}
      </VStack>
      <BaseText color="grey800">
        {t.rich('frShared:quotePage.rejected.detail')}{' '}
        <InlineLink onPress={open('QuoteRequiredFormat')}>
          {t('frShared:quotePage.rejected.requiredFormatLink')}
        </InlineLink>
      </BaseText>
    </>
  )
}
